import type { RecordId } from "@/records/types";
import { pause } from "@/timing";
import { readRecord } from "../loading/loadingQueue";
import { watchSignOut } from "../session/signOuts";

/** What a device, or each member of a group, is to be. */
export interface Order {
  /** Who is told: a device, or a group. */
  id: RecordId;
  /** What it decides: of two orders about the same a device follows the later one. */
  about: string;
  askedAt: number;
  /** All whom it reaches, a group with its members. */
  reached: readonly RecordId[];
  /** Those of them who have been told nothing newer about the same. */
  obeying: Set<RecordId>;
  /** Goes out before what waits. */
  isUrgent?: boolean;
  /** Tells all whom it reaches, or one of them once more. */
  send(to: RecordId): Promise<Answer>;
}

export interface Answer {
  /** It may still arrive. */
  isLost: boolean;
  isTaken: Promise<boolean>;
}

interface Place {
  number: number;
  isSent?: boolean;
  /** Who is told once more: something earlier may have come last there. */
  again: Set<RecordId>;
  tell: ((isTaken: Promise<boolean>) => void)[];
}

interface Request {
  /** The place of its order. */
  number: number;
  to: RecordId;
  reached: readonly RecordId[];
  state: "awaited" | "slow" | "lost";
}

/** So long the next order to the same device waits for the answer to the one before. */
const PATIENCE = 3000;
/** By now what got no answer has arrived, or never will. */
export const LONGEST_WAY = 60_000;

/** What devices were told last about each matter, in the order in which it was asked for. */
const line = new Map<Order, Place>();
/** What may still arrive. */
const requests = new Set<Request>();
let lastNumber = 0;

function repeat(order: Order, to: RecordId) {
  const place = line.get(order);
  // A phone that slept meanwhile would overrule what others have asked for since.
  const isRecent = place?.isSent && Date.now() < order.askedAt + 2 * LONGEST_WAY;
  if (isRecent && order.obeying.has(to)) place.again.add(to);
}

/** What came late may have gone unheard. */
async function lookInTheEnd(request: Request) {
  const hasSignedOut = watchSignOut();
  await pause(LONGEST_WAY);
  const read = async (id: RecordId) => (await readRecord(id)) || readRecord(id);
  if (!hasSignedOut()) await Promise.all(request.reached.map(read));
  requests.delete(request);
}

async function carryOut(order: Order, place: Place, to: RecordId) {
  const { number, again, tell } = place;
  const reached = to === order.id ? order.reached : [to];
  const request: Request = { number, to, reached, state: "awaited" };
  requests.add(request);
  place.isSent = true;
  again.delete(to);
  pause(PATIENCE).then(() => {
    if (request.state !== "awaited") return;
    request.state = "slow";
    goOn();
  });

  const { isLost, isTaken } = await order.send(to);
  for (const answer of tell.splice(0)) answer(isTaken);
  request.state = "lost";
  if (isLost) lookInTheEnd(request);
  else requests.delete(request);
  // What was told meanwhile may have come before it.
  for (const [newer, later] of line) {
    if (later.number <= number) continue;
    for (const device of reached.includes(newer.id) ? [newer.id] : reached) repeat(newer, device);
  }
  goOn();
}

function goOn() {
  const isFree = (isHeldUp: (request: Request) => boolean) => ![...requests].some(isHeldUp);
  for (const [order, place] of line) {
    const { id, isUrgent } = order;
    if (!place.isSent && (isUrgent || isFree(({ to, state }) => to === id && state === "awaited")))
      carryOut(order, place, id);
    for (const device of place.again)
      if (isFree(({ reached, state }) => reached.includes(device) && state !== "lost"))
        carryOut(order, place, device);
  }
}

/**
 * Sends what devices are to be, one order after the other: on a slow network they might else overtake each other. One
 * that waits gives way to a newer one about the same, which answers for both. What a group is told doesn't wait for a
 * slow member, nor the other way round: it goes out at once, and once more to the device that both reach when the
 * earlier one is answered.
 */
export function sendInTurn(order: Order): Promise<boolean> {
  return new Promise((resolve) => {
    lastNumber += 1;
    const place: Place = { number: lastNumber, again: new Set(), tell: [resolve] };
    for (const [older, { isSent, tell }] of line) {
      if (older.about !== order.about) continue;
      giveUp(older, order.reached);
      if (isSent || older.id !== order.id) continue;
      place.tell.push(...tell);
      line.delete(older);
    }
    line.set(order, place);
    goOn();
  });
}

/** These devices are to be something else by now, or their user knows that they don't obey. */
export function giveUp(order: Order, devices: readonly RecordId[]) {
  const place = line.get(order);
  for (const device of devices) {
    order.obeying.delete(device);
    place?.again.delete(device);
  }
  if (place?.isSent && !order.obeying.size) line.delete(order);
}

/** A device has moved against its newest order: an earlier one that got no answer may have come last. */
export function insist(order: Order, device: RecordId) {
  const { number = 0 } = line.get(order) ?? {};
  const isDoubted = [...requests].some(
    (request) => request.state === "lost" && request.number < number && request.reached.includes(device),
  );
  if (!isDoubted) return;
  repeat(order, device);
  goOn();
}

/** Gives a function that says whether a device, or a group, has been told something else about a matter since. */
export function watchWishes({ id, about }: Pick<Order, "id" | "about">): () => boolean {
  const before = lastNumber;
  return () =>
    [...line].some(
      ([order, { number }]) => number > before && order.about === about && order.reached.includes(id),
    );
}
