import { Hold } from "../page/Hold";

/** Held by slides and call buttons while a finger is on them: what they are about must not change meanwhile. */
export const touched = new Hold();
