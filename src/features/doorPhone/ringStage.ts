import { type CallRouteParams, RING_TIME } from "@/capabilities/doorCalls";

/** What the page of a door phone shows: nothing special, a question, the call, or word of a ring that is over. */
export type Stage = "idle" | "incoming" | "live" | "past";

type Ring = Partial<Pick<CallRouteParams, "ring" | "origin" | "sentTime" | "callAccepted">>;

/** Where a ring leads that the user took inside the app, or from a notification of the phone some time later. */
export function stageOfRing({ ring, origin, sentTime, callAccepted }: Ring, now: number): Stage {
  if (!ring) return "idle";
  if (!origin) return "live";
  if (now - Number(sentTime ?? now) >= RING_TIME) return "past";
  return callAccepted ? "live" : "incoming";
}
