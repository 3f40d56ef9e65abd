import type { RecordId } from "@/records/types";

/** A command or a setting has failed, or no answer came and nobody knows. */
export type Trouble = "command" | "setting" | "answer";

let tellUser: (id: RecordId, trouble: Trouble) => void = () => undefined;

/** Texts and toasts lie above the cloud: how users hear of a failure is handed in at start. */
export function tellFailuresWith(tell: typeof tellUser) {
  tellUser = tell;
}

/** When several commands of one gesture fail together, the user hears of it once. */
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
