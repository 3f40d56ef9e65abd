import type { RecordId } from "@/records/types";

type Listener = (doorId: RecordId, text: string) => void;

const listeners = new Set<Listener>();

/**
 * Passes on what doors say about a call. Calls can't read it from the door's record, which keeps the last message: the
 * end of an earlier call would seem to end the present one.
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
