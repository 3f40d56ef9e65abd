import { isMoving } from "@/records/isMoving";
import type { ObjectAction, RecordId, StatusDictionary } from "@/records/types";
import { plainAction } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { isSameStatus } from "@/store/reducers/wishes";
import { getObjectById, getWidgetReference } from "@/store/selectors";
import { pause } from "@/timing";
import { hasHeardSince, isListening } from "../events/connection";
import { doubtChannel } from "../events/watchChannel";
import { readRecord } from "../loading/loadingQueue";
import { succeeded } from "../results";
import { watchSignOut } from "../session/signOuts";
import { pursue, tellCommandFailure, type Wish } from "./pursue";
import { forgetWaiting } from "./sendInTurn";
import { type IsSign, sendOnce } from "./sendOnce";

type ActionFields = Omit<ObjectAction, "name">;

interface DeviceCommand {
  /** The device, or the group, that is told. */
  id: RecordId;
  action: string;
  fields?: ActionFields;
  /** What the device will report once it has obeyed. It shows at once. */
  expected?: StatusDictionary;
  /** The status that the command decides, when none is expected. */
  about?: string;
}

/** Commands travel by radio: a report that comes in the first moment may still be that of the command before. */
const TRAVEL = 1000;
/** Whoever obeys says so by now, if only that it has begun. */
const SIGN_OF_LIFE = 3000;
/** By now the device has reported, if it was reached. */
const REACTION = 7000;
/** Shutters and gates take their time. */
const JOURNEY = 15_000;

/** The record that shows the device: for a group its first member. */
export const shownBy = (id: RecordId): RecordId => getWidgetReference(appState(), id)?.id ?? id;

const seemsToMove = (id: RecordId) => isMoving(getObjectById(appState(), id)?.statusDictionary.status);

/** While nobody reports, the device has to be asked what became of a command. */
export async function readWhileDeaf(id: RecordId, isWanted = () => true) {
  const sentAt = Date.now();
  await pause(TRAVEL);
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

/** A wish as a record shows it. */
interface Shown {
  objectId: RecordId;
  names: string[];
  /** Whether it still does: a group's wish and those of its first member take each other's place. */
  isLatest: () => boolean;
}

/** The latest wish that each record shows about a matter. */
const latest = new Map<string, Wish>();

/** The cloud took the command. Whether the device did shows when it reports, or when it is read again. */
async function settleWish(id: RecordId, { objectId, names, isLatest }: Shown, expected: StatusDictionary) {
  const { dispatch } = appStore();
  const hasSignedOut = watchSignOut();
  const openWishes = () =>
    Object.entries(getObjectById(appState(), objectId)?.wishes ?? {}).filter(([name]) =>
      names.includes(name),
    );
  const isOpen = () => isLatest() && openWishes().length > 0 && !hasSignedOut();

  await pause(TRAVEL);
  if (!isLatest()) return;
  dispatch(plainAction("OBJECT::WISH::SENT", { objectId, names }));

  await pause(REACTION);
  while (isOpen() && !(await readRecord(objectId))) await pause(JOURNEY);
  if (!isOpen()) return;
  const isDone = openWishes().every(
    ([name, { reported }]) => !(name in expected) || isSameStatus(reported, expected[name]),
  );
  dispatch(plainAction("OBJECT::WISH::END", { objectId, names }));
  if (!isDone) tellCommandFailure(id);
}

/**
 * Tells a device what it shall be: a state, a level, a mode. It shows at once, the last wish wins, and what fails
 * leads back to what the device itself reported. Answers whether the cloud took the command.
 */
export async function commandDevice(command: DeviceCommand): Promise<boolean> {
  const { id, action, fields, expected = {}, about = "" } = command;
  const { dispatch } = appStore();
  const objectId = shownBy(id);
  const expectedNames = Object.keys(expected);
  // Without an expectation the command still ends what an earlier one about the same has left open.
  const names = expectedNames.length ? expectedNames : [about];
  const place = `${objectId} ${names[0]}`;
  const isLatest = () => latest.get(place) === wish;
  const wish: Wish = {
    id,
    about: names[0] ?? "",
    show() {
      latest.set(place, wish);
      dispatch(plainAction("OBJECT::WISH", { objectId, value: expected }));
    },
    send: async (device = id) =>
      succeeded(
        await sendOnce(
          shownBy(device),
          [device, action, fields],
          expectedNames.length ? { expected } : { isSign: (name) => names.includes(name) },
        ),
      ),
    takeBack() {
      if (!isLatest()) return;
      dispatch(plainAction("OBJECT::WISH::END", { objectId, names }));
      // Without an answer nobody knows whether the device was reached.
      readRecord(objectId);
    },
  };
  const isTaken = await pursue(wish);
  if (!isTaken || !isLatest()) return isTaken;
  settleWish(id, { objectId, names, isLatest }, expected);
  readWhileDeaf(objectId, isLatest);
  return true;
}

/**
 * For what must not wait and must not come twice: stops, impulses to gates and doors, the signalling of calls. Sent
 * at once and once only; the device's reports tell the rest: any, unless `isSign` knows better.
 */
export async function executeAtOnce(id: RecordId, action: string, fields?: ActionFields, isSign?: IsSign) {
  forgetWaiting(id);
  const objectId = shownBy(id);
  const result = await sendOnce(objectId, [id, action, fields], { isSign });
  if (succeeded(result)) readWhileDeaf(objectId);
  return result;
}
