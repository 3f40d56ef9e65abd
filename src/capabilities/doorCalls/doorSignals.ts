import { Api } from "@/cloud/Api";
import { isListening } from "@/cloud/events/connection";
import { doorEvents } from "@/cloud/events/doorEvents";
import type { AnyId } from "@/records/types";
import { pause } from "@/timing";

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

const LOOK_INTERVAL = 100;

/** Doors answer over the event channel, which a phone that was just woken has to open first. */
export async function untilDoorsAreHeard(patience: number): Promise<boolean> {
  const end = performance.now() + patience;
  if (!isListening()) Api.startWs();
  while (!isListening() && performance.now() < end) {
    await pause(LOOK_INTERVAL);
  }
  return isListening();
}

export function subscribeToDoor(itemId: AnyId, listener: (signal: DoorSignal) => void): () => void {
  return doorEvents.subscribe((doorId, text) => {
    const signal = doorId === Number(itemId) ? read(text) : undefined;
    if (signal) listener(signal);
  });
}
