import type { AnyId } from "@/records/types";

const doors = new Set<number>();

/** Answers what to do when the call ends. */
export function noteCall(itemId: AnyId): () => void {
  doors.add(Number(itemId));
  return () => doors.delete(Number(itemId));
}

export const isInCall = (itemId: unknown) => doors.has(Number(itemId));
