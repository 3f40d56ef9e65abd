import type { RecordId, StatusDictionary } from "@/records/types";
import { isSameStatus } from "@/store/reducers/wishes";
import { orAfter, pause } from "@/timing";
import { USUAL_ARRIVAL } from "../arrivalTimes";
import { readRecord } from "../loading/readRecord";
import { isAnswerLost, type ServiceResult } from "../results";
import { watchSignOut } from "../session/signOuts";
import { TRAVEL } from "./readWhileDeaf";
import { shownBy } from "./recipients";
import { ECHO } from "./sendOnce";
import { doesInstead } from "./watchObedience";

/** What a device, or each member of a group, is told to be. */
export interface Order {
  /** By status. Without a value nobody knows what the order leads to. */
  goal: StatusDictionary;
  /** All whom it may still reach, a group with its members. */
  reached: readonly RecordId[];
  /** Those of them whose state tells whether they obey. */
  followers: readonly RecordId[];
  /** Goes out before what waits. */
  isUrgent?: boolean;
  /** Comes once it has been answered, or needn't be sent any more. */
  answer?: Promise<ServiceResult | undefined>;
  /** Earlier ones that had no answer when it went out: they may come after it. Unset until its devices know of it. */
  rivals?: readonly Order[];
}

/** So long an order waits for the answers to those before it. */
const PATIENCE = 3000;

/** What each device was told last about each status. */
const newest = new Map<string, Order>();
/** All that have no answer, and may still arrive. */
const unanswered = new Set<Order>();

const keyOf = (device: RecordId, name: string) => `${device} ${name}`;

/** The statuses about which a device has been told nothing newer. */
export const lastWordsOf = (order: Order, device: RecordId) =>
  Object.keys(order.goal).filter((name) => newest.get(keyOf(device, name)) === order);

/** Those for whom the order still counts: nothing newer tells them otherwise, or all of the same. */
export const openOf = (order: Order) =>
  order.followers.filter((device) => {
    const own = lastWordsOf(order, device);
    const isAgreed = (name: string) =>
      own.includes(name) || isSameStatus(newest.get(keyOf(device, name))?.goal[name], order.goal[name]);
    return own.length > 0 && Object.keys(order.goal).every(isAgreed);
  });

/** In the end the order has come to its devices, or never will. */
async function awaitArrival(order: Order, isLost: boolean, rivals: readonly Order[]) {
  const hasSignedOut = watchSignOut();
  if (!isLost) unanswered.delete(order);
  await pause(TRAVEL);
  order.rivals = rivals;
  await pause(isLost ? USUAL_ARRIVAL : ECHO);
  // What came late may have gone unheard.
  const read = async (id: RecordId) => (await readRecord(id)) || readRecord(id);
  if (isLost && !hasSignedOut()) await Promise.all(order.reached.map(read));
  unanswered.delete(order);
  order.reached = [];
}

/**
 * Sends what devices are to be, one order after the other: on a slow network they might else overtake each other. `send`
 * answers nothing where nothing went out: the order has given way to a newer one, or has waited too long.
 */
export function sendInTurn(order: Order, send: () => Promise<ServiceResult | undefined>) {
  const { goal, reached, followers, isUrgent } = order;
  const ahead = [...unanswered].filter((other) => other.reached.some((id) => reached.includes(id)));
  for (const device of followers) for (const name in goal) newest.set(keyOf(device, name), order);
  unanswered.add(order);
  const carry = async () => {
    if (!isUrgent && ahead.length) await orAfter(PATIENCE, Promise.all(ahead.map(({ answer }) => answer)));
    const rivals = ahead.filter((other) => unanswered.has(other));
    const answer = await send();
    if (answer === undefined) order.reached = [];
    awaitArrival(order, answer !== undefined && isAnswerLost(answer), rivals);
    return answer;
  };
  order.answer = carry();
  return order.answer;
}

/**
 * Whether a device does what an earlier order asked for that had no answer: that has come last, and the newest has to go out
 * once more. `isTurning`: the device has just gone away from what the newest asked for.
 */
export function isOvertaken(order: Order, device: RecordId, isTurning = false): boolean {
  const late = order.rivals?.findLast(
    ({ reached, goal }) => reached.includes(device) && doesInstead(device, goal, order.goal, isTurning),
  );
  if (!late || !openOf(order).includes(device)) return false;
  // It comes once only.
  late.reached = late.reached.filter((id) => id !== device);
  return true;
}

/** Gives a function that says whether a device, or a group, has been told something else about a matter since. */
export function watchWishes({ id, about }: { id: RecordId; about: string }): () => boolean {
  const wished = () => newest.get(keyOf(shownBy(id), about))?.goal;
  const before = wished();
  return () => ![before, undefined].includes(wished());
}
