import type { AnyId } from "@/records/types";

interface OpenCall {
  /** Whether the user speaks there. Who has gone to another page or app may yet come back. */
  isAttended: () => boolean;
  /** The user takes another call. */
  leave: () => void;
}

let current: { door: number; call: OpenCall } | undefined;

/** Nobody speaks with two doors at a time: a call ends the one before it. Answers what to do when it ends. */
export function noteCall(itemId: AnyId, call: OpenCall): () => void {
  const before = current;
  const own = { door: Number(itemId), call };
  current = own;
  before?.call.leave();
  return () => {
    if (current === own) current = undefined;
  };
}

/** Whether there is a call with the door, attended or not. */
export const hasCall = (itemId: unknown) => current?.door === Number(itemId);

export const isSpeaking = () => current?.call.isAttended() === true;

export const isInCall = (itemId: unknown) => hasCall(itemId) && isSpeaking();
