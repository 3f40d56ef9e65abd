import type { RecordId } from "@/records/types";

type Listener = (doorId: RecordId, text: string) => void;

const listeners = new Set<Listener>();

/**
 * What doors say about a call, as it comes. Their records keep the last of it, and bring it back with each reload: a
 * call that listened there would take an earlier one's end for its own.
 */
export const doorEvents = {
  tell(doorId: RecordId, text: string) {
    for (const listener of listeners) listener(doorId, text);
  },
  /** Somebody listens as long as there is a call. */
  isHeard: () => listeners.size > 0,
  subscribe(listener: Listener): () => void {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};
