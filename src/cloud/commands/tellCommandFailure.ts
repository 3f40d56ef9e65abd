import type { RecordId } from "@/records/types";

/** What has failed: a command or a setting. "answer": no answer came, so the command may have worked. */
export type Trouble = "command" | "setting" | "answer";

let tellUser: (id: RecordId, trouble: Trouble) => void = () => undefined;

/** Sets how users hear of a failure. Handed in at start, because this folder can't import texts and toasts. */
export function tellFailuresWith(tell: typeof tellUser) {
  tellUser = tell;
}

/** Within this time, in ms, the user hears only once that a device failed: one gesture may send several commands. */
const SAME_FAILURE = 2000;
const justTold = new Set<RecordId>();

export function tellOnce(id: RecordId, tell: () => void) {
  if (justTold.has(id)) return;
  justTold.add(id);
  setTimeout(() => justTold.delete(id), SAME_FAILURE);
  tell();
}

export const tellCommandFailure = (id: RecordId, trouble: Trouble = "command") =>
  tellOnce(id, () => tellUser(id, trouble));
