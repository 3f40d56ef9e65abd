import type { KeepFocusOut } from "./types";

export const keepFocusOut: KeepFocusOut = () => undefined;
