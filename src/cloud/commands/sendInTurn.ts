import type { Moment, RecordId } from "@/records/types";
import { orAfter, pause } from "@/timing";
import { isAfter, nextMoment } from "../loading/arrivals";
import { readRecord } from "../loading/readRecord";
import { isAnswerLost, type ServiceResult } from "../results";
import { watchSignOut } from "../session/signOuts";

/** What a device, or each member of a group, is told to be. */
export interface Order {
  /** What it decides: of two orders about the same a device follows the later one. */
  about: string;
  /** All whom it reaches, a group with its members. */
  reached: readonly RecordId[];
  /** Those of them whose state tells whether they obey. */
  followers: readonly RecordId[];
  /** Goes out before what waits. */
  isUrgent?: boolean;
  /** Its place among all, which it keeps when it is told once more. */
  moment: Moment;
  state?: "waiting" | "sent" | "lost" | "answered";
  /** By then the next one to the same device may go out. Unset from then on. */
  passed?: Promise<unknown>;
  /** Tells some of its followers once more. */
  repeat(devices: readonly RecordId[]): void;
}

/** So long the next order to the same device waits for the answer to the one before. */
const PATIENCE = 3000;
/** By now what got no answer has arrived, or never will. */
export const LONGEST_WAY = 60_000;

/** What each device was told last about each matter. */
const newest = new Map<string, Order>();
/** All that may still arrive. */
const recent = new Set<Order>();

const keyOf = (device: RecordId, about: string) => `${device} ${about}`;

/** Those who have been told nothing newer about the same. */
export const openOf = (order: Order) =>
  order.followers.filter((device) => newest.get(keyOf(device, order.about)) === order);

/** The user knows that these devices don't obey. */
export function giveUp({ about }: Order, devices: readonly RecordId[]) {
  for (const device of devices) newest.delete(keyOf(device, about));
}

async function remember(order: Order) {
  const hasSignedOut = watchSignOut();
  recent.add(order);
  await pause(LONGEST_WAY);
  // What came late may have gone unheard.
  const read = async (id: RecordId) => (await readRecord(id)) || readRecord(id);
  if (order.state === "lost" && !hasSignedOut()) await Promise.all(order.reached.map(read));
  recent.delete(order);
}

async function carryOut(order: Order, send: () => Promise<ServiceResult>) {
  order.state = "sent";
  const result = await send();
  order.state = isAnswerLost(result) ? "lost" : "answered";
  // What was told meanwhile may have come before it.
  for (const newer of new Set(newest.values())) {
    const overtaken = openOf(newer).filter((device) => order.reached.includes(device));
    if (overtaken.length && newer.state !== "waiting" && isAfter(newer.moment, order.moment))
      newer.repeat(overtaken);
  }
  return result;
}

/** Waits for what was told earlier to the same devices, and for what of it is told once more meanwhile. */
async function awaitTurn(order: Order): Promise<void> {
  const ahead = [...recent].filter(
    ({ passed, moment, reached }) =>
      passed && isAfter(order.moment, moment) && reached.some((id) => order.reached.includes(id)),
  );
  if (!ahead.length) return;
  await Promise.all(ahead.map(({ passed }) => passed));
  await awaitTurn(order);
}

/**
 * Sends what devices are to be, one order after the other: on a slow network they might else overtake each other. One
 * that waits gives way to a newer one about the same, and has no answer.
 */
export function sendInTurn(order: Order, send: () => Promise<ServiceResult>) {
  const { about, reached, isUrgent } = order;
  for (const device of reached) newest.set(keyOf(device, about), order);
  order.state = "waiting";
  remember(order);
  const turn = isUrgent ? Promise.resolve() : awaitTurn(order);
  const result = turn.then(() => (openOf(order).length ? carryOut(order, send) : undefined));
  order.passed = turn
    .then(() => orAfter(PATIENCE, result))
    .then(() => {
      order.passed = undefined;
    });
  return result;
}

/** A device has moved against its newest order: an earlier one that got no answer may have come last. */
export function insist(order: Order, device: RecordId) {
  const isDoubted = [...recent].some(
    ({ state, moment, reached }) =>
      state === "lost" && isAfter(order.moment, moment) && reached.includes(device),
  );
  if (isDoubted && openOf(order).includes(device)) order.repeat([device]);
}

/** Gives a function that says whether a device, or a group, has been told something else about a matter since. */
export function watchWishes({ id, about }: { id: RecordId; about: string }): () => boolean {
  const before = nextMoment();
  return () => isAfter(newest.get(keyOf(id, about))?.moment, before);
}
