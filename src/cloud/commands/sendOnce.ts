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

/**
 * How far a device, or each member of a group that knows such a state, is from what it was told to be. Shutters alone
 * get there by and by.
 */
function waysTo(expected: StatusDictionary, told: AnyId): number[] {
  const devices = withMembers(told).flatMap((id) => getObjectById(appState(), id) ?? []);
  return Object.entries(expected).flatMap(([name, value]) => {
    const reports = devices
      .map((device) => reportedStatus(device, name))
      .filter((report) => report !== undefined);
    if (!reports.length) return Number.POSITIVE_INFINITY;
    return reports.map((report) => {
      if (isSameStatus(report, value)) return 0;
      return name === "level" ? Math.abs(Number(report) - Number(value)) : Number.POSITIVE_INFINITY;
    });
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
  let waysAtFirst: number[] | undefined;
  const stop = listenToReports((device, name, value) => {
    if (device === id && isNews(name, value)) hasReported = true;
  });

  function hasReacted(): boolean {
    const now = getObjectById(appState(), id);
    if (!now) return false;
    if (expected) {
      return waysTo(expected, told).every((way, place) => !way || way < (waysAtFirst?.[place] ?? 0));
    }
    const shown = Object.keys(now.statusDictionary);
    return !hasEcho && (hasReported || shown.some((name) => isNews(name, reportedStatus(now, name))));
  }
  /** One that comes nearer from now on obeys: what it did before has been stopped. */
  const lookAtFirst = () => {
    waysAtFirst ??= expected && waysTo(expected, told);
  };
  return { hasReacted, lookAtFirst, stop };
}

/** The device may take a moment, and the event channel have gone the way of the answer. */
async function lookFor({ hasReacted, lookAtFirst }: ReturnType<typeof watchDevice>, id: RecordId) {
  for (let looks = 0; looks < LOOKS && !hasReacted(); looks += 1) {
    await pause(REACTION_TIME);
    if (!hasReacted()) await readRecord(id);
    lookAtFirst();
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
  const device = watchDevice(before, id, proof);
  const result = await send();
  const isLost = isAnswerLost(result) && appState().network.isConnected !== false;
  if (isLost) await orAfter(COMMAND_TIMEOUT - ANSWER_TIMEOUT, lookFor(device, objectId));
  device.stop();
  return isLost && device.hasReacted() ? { errCode: 200 } : result;
}
