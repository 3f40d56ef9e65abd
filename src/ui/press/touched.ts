import { Hold } from "../page/Hold";

/** Held by slides and call buttons while a finger is on them: what they act on must not change meanwhile. */
export const touched = new Hold();
