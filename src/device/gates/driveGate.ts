import { awaitReport } from "@/cloud/commands/awaitReport";
import { executeAtOnce, shownBy } from "@/cloud/commands/commandDevice";
import { tellCommandFailure } from "@/cloud/commands/pursue";
import { COMMAND_TIMEOUT } from "@/cloud/http";
import { succeeded } from "@/cloud/results";
import { watchSignOut } from "@/cloud/session/signOuts";
import type { RecordId } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { pause } from "@/timing";
import { tellUnlessTaken } from "../commands/impulseOf";

export type GateOrder = "HALF-OPEN" | "CLOSE" | "OPEN";

const obedience: Record<GateOrder | "STOP", RegExp> = {
  OPEN: /^open/,
  CLOSE: /^clos/,
  "HALF-OPEN": /^(half-open|opening|closing)$/,
  STOP: /^(?!opening|closing)/,
};

/** Whether a gate in this state does, or has done, what it was told. */
export const isObeying = (order: GateOrder | "STOP", status = "") => obedience[order].test(status);

/** Later than this after its press, a moving gate would surprise. */
const PATIENCE = 4000;

interface Line {
  /** Orders that may not have reached the gate yet. */
  underWay: Set<Promise<unknown>>;
  newestPress?: object;
  lastSent?: GateOrder | "STOP";
}

const lines = new Map<RecordId, Line>();

async function send(id: RecordId, line: Line, order: GateOrder | "STOP", isWanted?: () => boolean) {
  const hasSignedOut = watchSignOut();
  const gate = shownBy(id);
  const before = getObjectById(appState(), gate)?.statusDictionary.status;
  line.lastSent = order;
  /** What arrives after a stop would set the gate in motion again. */
  const stopAgain = async () => {
    if (order === "STOP" || line.lastSent !== "STOP" || hasSignedOut()) return;
    tellUnlessTaken(id, await send(id, line, "STOP"));
  };

  const { heard, stop } = awaitReport(
    gate,
    (name, value) => name === "status" && value !== before && isObeying(order, value),
  );
  const answer = executeAtOnce(id, order, undefined, isWanted).catch(() => false as const);
  const isObeyed = heard.then(() => true);
  const arrival = Promise.race([answer, isObeyed, pause(PATIENCE + COMMAND_TIMEOUT)]);
  line.underWay.add(arrival);
  const first = await arrival;
  line.underWay.delete(arrival);
  if (first === true) stopAgain();
  const result = await answer;
  stop();
  stopAgain();
  return result;
}

/**
 * Tells a gate motor where to go, or to stop. A stop goes out at once. The others wait until what was sent before has
 * arrived, the newest in place of one that waits. Answers whether the order was taken; if not, the user has been told,
 * unless a newer one counts.
 */
export async function driveGate(id: RecordId, order: GateOrder | "STOP"): Promise<boolean> {
  const line: Line = lines.get(id) ?? { underWay: new Set() };
  lines.set(id, line);
  const press = {};
  line.newestPress = press;
  const hasSignedOut = watchSignOut();
  const counts = () => (order === "STOP" || line.newestPress === press) && !hasSignedOut();
  const latest = Date.now() + PATIENCE;
  const isInTime = () => order === "STOP" || Date.now() < latest;

  while (order !== "STOP" && line.underWay.size && counts() && isInTime())
    await Promise.race([...line.underWay, pause(latest - Date.now())]);
  if (!counts()) return false;
  if (!isInTime()) {
    tellCommandFailure(id);
    return false;
  }
  const result = await send(id, line, order, () => counts() && isInTime());
  return counts() ? tellUnlessTaken(id, result) : succeeded(result);
}
