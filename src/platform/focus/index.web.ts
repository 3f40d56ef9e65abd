import type { KeepFocusOut, TakeFocus } from "./types";

/** What had the focus in each view that lost it. */
const left = new WeakMap<HTMLElement, HTMLElement>();

// On the web a view's reference is its element.
export const keepFocusOut: KeepFocusOut = (view, isOut) => {
  const element = view as HTMLElement | null;
  if (!element || element.inert === isOut) return;
  const focused = document.activeElement as HTMLElement | null;
  if (isOut && focused && element.contains(focused)) left.set(element, focused);
  element.inert = isOut;
  if (isOut) return;
  left.get(element)?.focus({ preventScroll: true });
  left.delete(element);
};

export const takeFocus: TakeFocus = (view) => {
  const element = view as HTMLElement | null;
  if (!element?.contains(document.activeElement)) element?.focus({ preventScroll: true });
};
