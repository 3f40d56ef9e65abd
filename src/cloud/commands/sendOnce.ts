import type { AnyId, RecordId, StatusDictionary, StoredObject } from "@/records/types";
import { appState } from "@/store/appStore";
import { isSameStatus, reportedStatus } from "@/store/reducers/wishes";
import { getObjectById } from "@/store/selectors";
import { orAfter, pause } from "@/timing";
import { executeAction } from "../builders/updating";
import { COMMAND_TIMEOUT } from "../http";
import { listenToReports } from "../loading/arrivals";
import { readRecord } from "../loading/loadingQueue";
import { isAnswerLost } from "../results";
import { withMembers } from "./withMembers";

/** Leaves time to look at the device: by `COMMAND_TIMEOUT` its user knows. */
export const ANSWER_TIMEOUT = 7000;
const REACTION_TIME = 1000;
const LOOKS = 2;
/** Gates and shutters may still report so long what an earlier command has brought about. */
const ECHO = 30_000;

/** A shutter on its way reports where it is, and a door speaks with its caller, whatever else they were told. */
const isTelling = (name: string) => !["level", "ice", "answer"].includes(name);

/** Whether a report, if it is news, shows that the device got its command. */
export type IsSign = (name: string, value: string) => boolean;

interface Proof {
  /** Where the command leads to a state, that state is its proof: for a group that of all its members. */
  expected?: StatusDictionary;
  /** Else a report is, unless it may be that of an earlier command. */
  isSign?: IsSign;
}

/** The last command to each device, as long as it echoes. */
const echoes = new Map<RecordId, object>();

function startEcho(id: RecordId) {
  const echo = {};
  echoes.set(id, echo);
  pause(ECHO).then(() => echoes.get(id) === echo && echoes.delete(id));
}

/** Whether a device stands as it was told to, or all members of a group that know such a state. */
function isAs(expected: StatusDictionary, told: AnyId): boolean {
  const devices = withMembers(told).flatMap((id) => getObjectById(appState(), id) ?? []);
  return Object.entries(expected).every(([name, value]) => {
    const reports = devices
      .map((device) => reportedStatus(device, name))
      .filter((report) => report !== undefined);
    return reports.length > 0 && reports.every((report) => isSameStatus(report, value));
  });
}

function watchDevice(before: StoredObject, told: AnyId, { expected, isSign = isTelling }: Proof) {
  const { id } = before;
  const hasEcho = echoes.has(id);
  startEcho(id);
  const isNews = (name: string, value: StatusDictionary[string]) => {
    const earlier = reportedStatus(before, name);
    return value !== earlier && !isSameStatus(value, earlier) && isSign(name, String(value));
  };
  let hasReported = false;
  const stop = listenToReports((device, name, value) => {
    if (device === id && isNews(name, value)) hasReported = true;
  });

  function hasReacted(): boolean {
    const now = getObjectById(appState(), id);
    if (!now) return false;
    if (expected) return isAs(expected, told);
    const shown = Object.keys(now.statusDictionary);
    return !hasEcho && (hasReported || shown.some((name) => isNews(name, reportedStatus(now, name))));
  }
  return { hasReacted, stop };
}

/** The device may take a moment, and the event channel have gone the way of the answer. */
async function lookFor(hasReacted: () => boolean, id: RecordId) {
  for (let looks = 0; looks < LOOKS && !hasReacted(); looks += 1) {
    await pause(REACTION_TIME);
    if (!hasReacted()) await readRecord(id);
  }
}

/**
 * Sends a command, and never twice: a second impulse would turn a gate back. What the device that shows its effect has
 * done since outweighs an answer that got lost.
 */
export async function sendOnce(
  objectId: RecordId,
  [id, action, fields]: Parameters<typeof executeAction>,
  proof: Proof = {},
) {
  const send = () => executeAction(id, action, fields, ANSWER_TIMEOUT);
  const before = getObjectById(appState(), objectId);
  if (!before) return send();
  const { hasReacted, stop } = watchDevice(before, id, proof);
  const result = await send();
  const isLost = isAnswerLost(result) && appState().network.isConnected !== false;
  if (isLost) await orAfter(COMMAND_TIMEOUT - ANSWER_TIMEOUT, lookFor(hasReacted, objectId));
  stop();
  return isLost && hasReacted() ? { errCode: 200 } : result;
}
