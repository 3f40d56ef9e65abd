import type { ChangeAccount } from "./types";

/** On a phone the app has no second tab. */
export const changeAccount: ChangeAccount = (change) => change();
