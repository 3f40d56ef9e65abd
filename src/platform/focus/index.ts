import type { KeepFocusOut, TakeFocus } from "./types";

export const keepFocusOut: KeepFocusOut = () => undefined;
export const takeFocus: TakeFocus = () => undefined;
