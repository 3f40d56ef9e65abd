import type { RecordId } from "@/records/types";
import { pause } from "@/timing";
import { readRecord } from "../loading/readRecord";
import { watchSignOut } from "../session/signOuts";

export interface Answer {
  /** It may still arrive. */
  isLost: boolean;
  isTaken: Promise<boolean>;
}

/** What a device, or each member of a group, is to be. */
interface Order {
  /** Who is told: a device, or a group. */
  id: RecordId;
  /** What it decides: of two orders about the same a device follows the later one. */
  about: string;
  /** All whom it reaches, a group with its members. */
  reached: readonly RecordId[];
  /** Goes out before what waits. */
  isUrgent?: boolean;
  send(request: Request): Promise<Answer>;
  number: number;
  askedAt: number;
  isSent?: boolean;
  /** Those who have been told nothing newer about the same, each with the request that told it last. */
  obeying: Map<RecordId, Request | undefined>;
  /** Who is told once more: something earlier may have come last there. */
  again: Set<RecordId>;
  tell: ((isTaken: Promise<boolean>) => void)[];
}

/** Tells all whom an order reaches, or one of them once more. */
export interface Request {
  order: Order;
  to: RecordId;
  reached: readonly RecordId[];
  state: "awaited" | "slow" | "lost";
}

/** So long the next order to the same device waits for the answer to the one before. */
const PATIENCE = 3000;
/** By now what got no answer has arrived, or never will. */
export const LONGEST_WAY = 60_000;

/** What devices were told last about each matter, in the order in which it was asked for. */
const line = new Set<Order>();
/** What may still arrive. */
const requests = new Set<Request>();
let lastNumber = 0;

function repeat({ isSent, askedAt, obeying, again }: Order, to: RecordId) {
  // A phone that slept meanwhile would overrule what others have asked for since.
  const isRecent = isSent && Date.now() < askedAt + 2 * LONGEST_WAY;
  if (isRecent && obeying.has(to)) again.add(to);
}

/** What came late may have gone unheard. */
async function lookInTheEnd(request: Request) {
  const hasSignedOut = watchSignOut();
  await pause(LONGEST_WAY);
  const read = async (id: RecordId) => (await readRecord(id)) || readRecord(id);
  if (!hasSignedOut()) await Promise.all(request.reached.map(read));
  requests.delete(request);
}

async function carryOut(order: Order, to: RecordId) {
  const { id, number, obeying, again, tell } = order;
  const reached = to === id ? order.reached : [to];
  const request: Request = { order, to, reached, state: "awaited" };
  requests.add(request);
  for (const device of reached) if (obeying.has(device)) obeying.set(device, request);
  order.isSent = true;
  again.delete(to);
  pause(PATIENCE).then(() => {
    if (request.state !== "awaited") return;
    request.state = "slow";
    goOn();
  });

  const { isLost, isTaken } = await order.send(request);
  for (const answer of tell.splice(0)) answer(isTaken);
  request.state = "lost";
  if (isLost) lookInTheEnd(request);
  else requests.delete(request);
  // What was told meanwhile may have come before it.
  for (const newer of line) {
    if (newer.number <= number) continue;
    for (const device of reached.includes(newer.id) ? [newer.id] : reached) repeat(newer, device);
  }
  goOn();
}

function goOn() {
  const isFree = (isHeldUp: (request: Request) => boolean) => ![...requests].some(isHeldUp);
  for (const order of line) {
    const { id, isUrgent, isSent, again } = order;
    if (!isSent && (isUrgent || isFree(({ to, state }) => to === id && state === "awaited")))
      carryOut(order, id);
    for (const device of again)
      if (isFree(({ reached, state }) => reached.includes(device) && state !== "lost"))
        carryOut(order, device);
  }
}

/**
 * Sends what devices are to be, one order after the other: on a slow network they might else overtake each other. One
 * that waits gives way to a newer one about the same, which answers for both. What a group is told doesn't wait for a
 * slow member, nor the other way round: it goes out at once, and once more to the device that both reach when the
 * earlier one is answered.
 */
export function sendInTurn(
  wish: Pick<Order, "id" | "about" | "reached" | "isUrgent" | "send">,
): Promise<boolean> {
  return new Promise((resolve) => {
    lastNumber += 1;
    const order: Order = {
      ...wish,
      ...{ number: lastNumber, askedAt: Date.now(), again: new Set(), tell: [resolve] },
      obeying: new Map(wish.reached.map((id) => [id, undefined])),
    };
    for (const older of line) {
      if (older.about !== order.about) continue;
      giveUp(older, order.reached);
      if (older.isSent || older.id !== order.id) continue;
      order.tell.push(...older.tell);
      line.delete(older);
    }
    line.add(order);
    goOn();
  });
}

/** These devices are to be something else by now, or their user knows that they don't obey. */
export function giveUp(order: Order, devices: readonly RecordId[]) {
  for (const device of devices) {
    order.obeying.delete(device);
    order.again.delete(device);
  }
  if (order.isSent && !order.obeying.size) line.delete(order);
}

/** A device has moved against its newest order: an earlier one that got no answer may have come last. */
export function insist(order: Order, device: RecordId) {
  const isDoubted = [...requests].some(
    (request) =>
      request.state === "lost" && request.order.number < order.number && request.reached.includes(device),
  );
  if (!isDoubted) return;
  repeat(order, device);
  goOn();
}

/** Gives a function that says whether a device, or a group, has been told something else about a matter since. */
export function watchWishes({ id, about }: Pick<Order, "id" | "about">): () => boolean {
  const before = lastNumber;
  return () =>
    [...line].some((order) => order.number > before && order.about === about && order.reached.includes(id));
}
