import { Api } from "@/cloud/Api";
import { isListening, whenListening } from "@/cloud/events/connection";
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

/** Doors answer over the event channel, which a phone that was just woken has to open first. */
export function untilDoorsAreHeard(patience: number): Promise<boolean> {
  if (!isListening()) Api.startWs();
  return whenListening(patience);
}

export function subscribeToDoor(itemId: AnyId, listener: (signal: DoorSignal) => void): () => void {
  return doorEvents.subscribe((doorId, text) => {
    const signal = doorId === Number(itemId) ? read(text) : undefined;
    if (signal) listener(signal);
  });
}
