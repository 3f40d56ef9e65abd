import type { RecordId } from "@/records/types";

type Listener = (doorId: RecordId, text: string) => void;

const listeners = new Set<Listener>();

/**
 * What doors say about a call, as it comes. A door's record keeps its last words and brings them back with each reload:
 * a call that listened there would take the end of an earlier call for its own.
 */
export const doorEvents = {
  tell(doorId: RecordId, text: string) {
    for (const listener of listeners) listener(doorId, text);
  },
  /** True during a call. */
  isHeard: () => listeners.size > 0,
  subscribe(listener: Listener): () => void {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};
