import type { KeepFocusOut } from "./types";

export const keepFocusOut: KeepFocusOut = (view, isOut) => {
  // On the web a view's reference is its element.
  (view as HTMLElement | null)?.toggleAttribute("inert", isOut);
};
