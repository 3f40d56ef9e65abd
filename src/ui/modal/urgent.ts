import { Hold } from "../page/Hold";

/** Held by what can't wait, such as a ring: pages, sheets and dialogs are out of reach meanwhile. */
export const urgent = new Hold();
