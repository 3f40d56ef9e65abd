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
  STOP: /^middle/,
};

/** Whether a gate in this state does, or has done, what it was told. */
export const isObeying = (order: GateOrder | "STOP", status = "") => obedience[order].test(status);

/** Later than this after its press, a moving gate would surprise. */
const PATIENCE = 4000;
/** By now an order has reached its gate, or never will: the session was renewed, and the request given up. */
const LONGEST_WAY = 2 * COMMAND_TIMEOUT;

/** What this phone has told a gate. */
interface Line {
  hasSignedOut: () => boolean;
  /** Orders that may not have reached the gate yet. */
  underWay: Set<Promise<unknown>>;
  newestPress?: object;
  lastSent?: GateOrder | "STOP";
}

const lines = new Map<RecordId, Line>();

function lineTo(id: RecordId): Line {
  const known = lines.get(id);
  if (known?.hasSignedOut() === false) return known;
  const line = { hasSignedOut: watchSignOut(), underWay: new Set<Promise<unknown>>() };
  lines.set(id, line);
  return line;
}

function send(id: RecordId, line: Line, order: GateOrder | "STOP", isWanted?: () => boolean) {
  const gate = shownBy(id);
  const before = getObjectById(appState(), gate)?.statusDictionary.status;
  const isSign = (name: string, value: string) => name === "status" && isObeying(order, value);
  const { heard, stop } = awaitReport(gate, (name, value) => value !== before && isSign(name, value));
  const answer = executeAtOnce(id, order, undefined, { isSign, isWanted }).catch(() => false as const);
  answer.then(stop);

  line.lastSent = order;
  const latest = Date.now() + LONGEST_WAY;
  /** What arrives after a stop sets the gate in motion again. */
  const stopAgain = () => {
    // A phone that slept meanwhile would stop what somebody else has begun.
    if (line.lastSent === "STOP" && !line.hasSignedOut() && Date.now() < latest) stopNow(id, line);
  };
  if (order !== "STOP") for (const sign of [heard, answer]) sign.then(stopAgain);

  const arrival = Promise.race([heard, answer, pause(LONGEST_WAY)]);
  line.underWay.add(arrival);
  arrival.then(() => line.underWay.delete(arrival));
  return answer;
}

async function stopNow(id: RecordId, line: Line): Promise<boolean> {
  const result = await send(id, line, "STOP");
  return !line.hasSignedOut() && tellUnlessTaken(id, result);
}

/**
 * Tells a gate motor where to go, or to stop. A stop goes out at once. The others wait until what was sent before has
 * arrived, the newest in place of one that waits. Answers whether the order was taken; if not, the user has been told,
 * unless a newer one counts.
 */
export async function driveGate(id: RecordId, order: GateOrder | "STOP"): Promise<boolean> {
  const line = lineTo(id);
  const press = {};
  line.newestPress = press;
  if (order === "STOP") return stopNow(id, line);

  const latest = Date.now() + PATIENCE;
  const isNewest = () => line.newestPress === press && !line.hasSignedOut();
  const isWanted = () => isNewest() && Date.now() < latest;
  while (isWanted() && line.underWay.size) await Promise.race([...line.underWay, pause(latest - Date.now())]);

  if (isWanted()) {
    const result = await send(id, line, order, isWanted);
    return isNewest() ? tellUnlessTaken(id, result) : succeeded(result);
  }
  if (isNewest()) tellCommandFailure(id);
  return false;
}
