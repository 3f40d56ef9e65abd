import { Api } from "@/cloud/Api";
import { hasHeardSince, isListening, renewSocket, whenListening } from "@/cloud/events/connection";
import { doorEvents } from "@/cloud/events/doorEvents";
import type { AnyId } from "@/records/types";

/** What the door tells about the call that is open. */
export type DoorSignal =
  | { type: "answer"; sdp: string }
  | { type: "candidates"; candidates: { candidate?: string; sdpMid?: string; sdpMLineIndex?: number }[] }
  | { type: "hangup" };

function read(text: string): DoorSignal | undefined {
  const value = JSON.parse(text);
  if (Array.isArray(value)) return { type: "candidates", candidates: value };
  return value?.type === "answer" || value?.type === "hangup" ? value : undefined;
}

/** A channel that has said something within this time is alive. */
const RECENTLY = 10_000;
/** How long a call waits for a new channel while the old one may still serve. */
const RENEWAL_PATIENCE = 3000;

/**
 * Doors answer over the event channel: resolves to whether it is open. A phone that was just woken has to open it
 * first, and after a change of network the channel may only look open.
 */
export async function untilDoorsAreHeard(patience: number): Promise<boolean> {
  if (hasHeardSince(Date.now() - RECENTLY)) return true;
  const mayServe = isListening();
  renewSocket();
  if (mayServe) {
    await whenListening(RENEWAL_PATIENCE);
    if (hasHeardSince(0)) return true;
  }
  Api.startWs();
  return whenListening(patience);
}

export function subscribeToDoor(itemId: AnyId, listener: (signal: DoorSignal) => void): () => void {
  return doorEvents.subscribe((doorId, text) => {
    const signal = doorId === Number(itemId) ? read(text) : undefined;
    if (signal) listener(signal);
  });
}
