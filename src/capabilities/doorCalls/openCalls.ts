import { useSyncExternalStore } from "react";
import type { AnyId } from "@/records/types";

const doors = new Set<number>();
const listeners = new Set<() => void>();

function tellListeners() {
  for (const listener of listeners) listener();
}

/** Answers what to do when the call ends. */
export function noteCall(itemId: AnyId): () => void {
  doors.add(Number(itemId));
  tellListeners();
  return () => {
    doors.delete(Number(itemId));
    tellListeners();
  };
}

export const isInCall = (itemId: unknown) => doors.has(Number(itemId));

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Whether the user speaks to somebody at a door. */
export const useIsInAnyCall = () => useSyncExternalStore(subscribe, () => doors.size > 0);
