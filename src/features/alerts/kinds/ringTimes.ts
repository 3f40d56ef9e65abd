import type { CallPayload } from "@/capabilities/doorCalls";
import { timeAtHome } from "@/timing";

type Dated = Pick<CallPayload, "sentTime" | "isDatedHere">;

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
