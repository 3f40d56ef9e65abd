import { awaitReport } from "@/cloud/commands/awaitReport";
import { executeAtOnce, shownBy } from "@/cloud/commands/commandDevice";
import type { RecordId } from "@/records/types";
import { pause } from "@/timing";
import { tellUnlessTaken } from "../commands/impulseOf";

interface Pulse {
  /** Whether the cloud took it. If not, the user has been told. */
  isTaken: Promise<boolean>;
  /** From then on a press is another pulse. */
  isOver: Promise<void>;
}

/** No finger means a second pulse sooner. */
const SHORTEST = 500;
/** A second pulse is the only way to stop such a gate. */
const LONGEST = 2000;

const underWay = new Map<string, Pulse>();

const giveWhole = async (id: RecordId, action: string) =>
  tellUnlessTaken(id, await executeAtOnce(id, action).catch(() => false as const));

/**
 * Presses the button of a gate that knows no other order: many stop or turn back at a second pulse, so a double press
 * counts once. `isReported` knows the report by which the device says that it obeys.
 */
export function pulseGate(
  id: RecordId,
  action: string,
  isReported: (name: string, value: string) => boolean = () => false,
): Pulse {
  const button = `${id} ${action}`;
  const earlier = underWay.get(button);
  if (earlier) return earlier;
  const { heard, stop } = awaitReport(shownBy(id), isReported);
  const isTaken = giveWhole(id, action);
  const isOver = Promise.all([pause(SHORTEST), Promise.race([isTaken, heard, pause(LONGEST)])]).then(() => {
    stop();
    underWay.delete(button);
  });
  const pulse = { isTaken, isOver };
  underWay.set(button, pulse);
  return pulse;
}
