import type { CallPayload } from "@/capabilities/doorCalls";
import { timeAtHome } from "@/timing";

type Dated = Pick<CallPayload, "sentTime" | "isDatedHere">;

/** What tells one ring from another. The end of a ring has the same. */
export type RingMark = Dated & Pick<CallPayload, "objectId" | "tag" | "reason">;

/** A message as it came, or else with the time that the phone has now. */
export const dated = <T extends Dated>(message: T): T =>
  message.sentTime === undefined ? { ...message, sentTime: Date.now(), isDatedHere: true } : message;

/**
 * When a message was sent, by the time at home. What was dated here is looked at anew each time: a phone whose clock is wrong
 * learns that only with the cloud's first answer, and would else take each later visitor for an earlier one.
 */
export function timeOf(message: Dated): number {
  const { sentTime, isDatedHere } = dated(message);
  return isDatedHere ? timeAtHome(Number(sentTime)) : Number(sentTime);
}

export const isSameRing = (one: RingMark, other: RingMark) =>
  Number(one.objectId) === Number(other.objectId) &&
  timeOf(one) === timeOf(other) &&
  (one.tag || "") === (other.tag || "");

/** An end of this ring, and of those before it. */
export function endOf(ring: RingMark): RingMark {
  const { sentTime, ...mark } = dated(ring);
  return { ...mark, sentTime: Number(sentTime) + 1 };
}

/** Whether this end is the ring's. Not every door names its rings; then their times alone tell. */
export const isEndOf = (ring: RingMark) => (end: RingMark) =>
  (!end.tag || !ring.tag || end.tag === ring.tag) && timeOf(ring) < timeOf(end);

/** The same for a ring that was answered. An iPhone may date it by that press, after its end: then its name tells. */
export const isEndOfAnswered = (ring: RingMark) => (end: RingMark) =>
  isEndOf(ring)(end) || Boolean(ring.isDatedHere && ring.tag && ring.tag === end.tag);
