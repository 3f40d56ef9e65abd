import type { RecordId, StatusDictionary, StoredObject } from "@/records/types";
import { appState } from "@/store/appStore";
import { isSameStatus, reportedStatus } from "@/store/reducers/wishes";
import { getObjectById } from "@/store/selectors";
import { pause } from "@/timing";
import { executeAction } from "../builders/updating";
import { COMMAND_TIMEOUT } from "../http";
import { listenToReports } from "../loading/arrivals";
import { readRecord } from "../loading/loadingQueue";
import { isAnswerLost } from "../results";

const REACTION_TIME = 1000;
const LOOKS = 2;

/** For commands that must have failed or not by `COMMAND_TIMEOUT`: leaves time to look at the device. */
export const ANSWER_TIMEOUT = COMMAND_TIMEOUT - 3 * REACTION_TIME;

/** A shutter on its way reports where it is, and a door speaks with its caller, whatever else they were told. */
const isTelling = (name: string) => !["level", "ice", "answer"].includes(name);

/** Whether a report, if it is news, shows that the device got its command. */
export type IsSign = (name: string, value: string) => boolean;

function watchDevice(before: StoredObject, isSign: IsSign) {
  const isNews = (name: string, value: StatusDictionary[string]) => {
    const earlier = reportedStatus(before, name);
    return value !== earlier && !isSameStatus(value, earlier) && isSign(name, String(value));
  };
  let hasReported = false;
  const stop = listenToReports((id, name, value) => {
    if (id === before.id && isNews(name, value)) hasReported = true;
  });

  function hasReacted(): boolean {
    const now = getObjectById(appState(), before.id);
    const shown = Object.keys(now?.statusDictionary ?? {});
    return hasReported || shown.some((name) => now && isNews(name, reportedStatus(now, name)));
  }
  return { hasReacted, stop };
}

/** The device may take a moment, and the event channel have gone the way of the answer. */
async function lookFor(hasReacted: () => boolean, id: RecordId): Promise<boolean> {
  for (let looks = 0; looks < LOOKS && !hasReacted(); looks += 1) {
    await pause(REACTION_TIME);
    if (!hasReacted()) await readRecord(id);
  }
  return hasReacted();
}

/**
 * Sends a command, and never twice: a second impulse would turn a gate back. What the device that shows its effect has
 * done since outweighs an answer that got lost.
 */
export async function sendOnce(
  objectId: RecordId,
  command: Parameters<typeof executeAction>,
  isSign: IsSign = isTelling,
) {
  const before = getObjectById(appState(), objectId);
  if (!before) return executeAction(...command);
  const { hasReacted, stop } = watchDevice(before, isSign);
  const result = await executeAction(...command);
  const isOffline = appState().network.isConnected === false;
  const isLost = isAnswerLost(result) && !isOffline;
  const isDone = isLost && (await lookFor(hasReacted, objectId));
  stop();
  return isDone ? { errCode: 200 } : result;
}
