import type { ChangeAccount } from "./types";

/** On a phone the app is open once. */
export const changeAccount: ChangeAccount = (change) => change();
