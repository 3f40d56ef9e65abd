import type { CallPayload } from "@/capabilities/doorCalls";
import { timeAtHome } from "@/timing";

type Dated = Pick<CallPayload, "sentTime" | "isDatedHere">;

/** The fields that tell one ring from another. The message about a ring's end has the same fields. */
export type RingMark = Dated & Pick<CallPayload, "objectId" | "tag" | "reason">;

/** Returns the message with a date: the one it came with, otherwise the phone's present time. */
export const dated = <T extends Dated>(message: T): T =>
  message.sentTime === undefined ? { ...message, sentTime: Date.now(), isDatedHere: true } : message;

/**
 * Returns when a message was sent, by the clock at home. A date that the phone gave it is converted anew each time: a
 * phone whose clock is wrong learns that only from the cloud's first answer, and would otherwise take later visitors
 * for earlier ones.
 */
export function timeOf(message: Dated): number {
  const { sentTime, isDatedHere } = dated(message);
  return isDatedHere ? timeAtHome(Number(sentTime)) : Number(sentTime);
}

export const isSameRing = (one: RingMark, other: RingMark) =>
  Number(one.objectId) === Number(other.objectId) &&
  timeOf(one) === timeOf(other) &&
  (one.tag || "") === (other.tag || "");

/** Returns the mark of an end right after this ring. If the ring has no `tag`, the mark ends earlier rings, too. */
export function endOf(ring: RingMark): RingMark {
  const { sentTime, ...mark } = dated(ring);
  return { ...mark, sentTime: Number(sentTime) + 1 };
}

/** Whether an end belongs to the ring. If one of them has no `tag`, only the times can tell. */
export const isEndOf = (ring: RingMark) => (end: RingMark) =>
  (!end.tag || !ring.tag || end.tag === ring.tag) && timeOf(ring) < timeOf(end);

/**
 * The same for an answered ring. On an iPhone, its date may be when the user pressed the notification, which can be
 * after the end. Then only the ring's `tag` can tell.
 */
export const isEndOfAnswered = (ring: RingMark) => (end: RingMark) =>
  isEndOf(ring)(end) || Boolean(ring.isDatedHere && ring.tag && ring.tag === end.tag);
