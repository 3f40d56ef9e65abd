import type { RecordId } from "@/records/types";

/** What a device didn't do, or nobody knows whether it did. */
export type Trouble = "command" | "setting" | "answer";

let tellUser: (id: RecordId, missing: Trouble) => void = () => undefined;

/** Texts and toasts lie above the cloud: how users hear of a failure is handed in at start. */
export function tellFailuresWith(tell: typeof tellUser) {
  tellUser = tell;
}

/** Of several commands of one gesture that fail together the user hears once. */
const SAME_FAILURE = 2000;
const justTold = new Set<RecordId>();

export function tellOnce(id: RecordId, tell: () => void) {
  if (justTold.has(id)) return;
  justTold.add(id);
  setTimeout(() => justTold.delete(id), SAME_FAILURE);
  tell();
}

export const tellCommandFailure = (id: RecordId, missing: Trouble = "command") =>
  tellOnce(id, () => tellUser(id, missing));
