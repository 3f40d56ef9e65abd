import { isMoving } from "@/records/isMoving";
import type { RecordId } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { pause } from "@/timing";
import { hasHeardSince, isListening } from "../events/connection";
import { doubtChannel } from "../events/watchChannel";
import { readRecord } from "../loading/readRecord";

/** Commands travel by radio: a report that comes in the first moment may still be that of the command before. */
export const RADIO_DELAY = 1000;
/** Whoever obeys says so by now, if only that it has begun. */
export const SIGN_OF_LIFE = 3000;
/** By now the device has reported, if it was reached. */
export const REACTION = 7000;
/** Shutters and gates take their time. */
export const JOURNEY = 15_000;

const seemsToMove = (id: RecordId) => isMoving(getObjectById(appState(), id)?.statusDictionary.status);

/** While nobody reports, the device has to be asked what became of a command. */
export async function readWhileDeaf(id: RecordId, isWanted = () => true) {
  const sentAt = Date.now();
  await pause(RADIO_DELAY);
  if (!isListening() && isWanted()) await readRecord(id);
  for (const time of [SIGN_OF_LIFE, REACTION, JOURNEY]) {
    await pause(time);
    if (!isWanted()) return;
    if (hasHeardSince(sentAt)) continue;
    // The channel looks open and has nothing to say.
    doubtChannel();
    await readRecord(id);
  }
  await pause(JOURNEY);
  if (!seemsToMove(id) || !isWanted()) return;
  // The channel told of its start, and may have died before its end.
  await readRecord(id);
  if (!seemsToMove(id)) doubtChannel();
}
