import type { KeepFocusOut, TakeFocus } from "./types";

/** What had the focus in each view that lost it, until it has it again: a page may be shut anew before it is seen. */
const left = new WeakMap<HTMLElement, HTMLElement>();
/** What had it when something new took it: a view that is shut only then still gets it back. */
let before: HTMLElement | null = null;

/** Long enough for what has opened to shut the rest. */
const OPENING = 200;

/** A page that comes back is hidden until its transition has begun. */
const FRAMES = 60;

const focusedIn = (element: HTMLElement) =>
  [document.activeElement as HTMLElement | null, before].find((candidate) => element.contains(candidate));

/** Unless the user has put the focus elsewhere. */
function giveBack(view: HTMLElement, element: HTMLElement, frames = FRAMES) {
  const current = document.activeElement;
  const isFree = !current || current === document.body || current.closest("[inert]");
  if (!isFree || !element.isConnected) return;
  element.focus({ preventScroll: true });
  if (document.activeElement === element) left.delete(view);
  else if (frames > 0) requestAnimationFrame(() => giveBack(view, element, frames - 1));
}

// On the web a view's reference is its element.
export const keepFocusOut: KeepFocusOut = (view, isOut) => {
  const element = view as HTMLElement | null;
  if (!element || element.inert === isOut) return;
  const focused = isOut ? focusedIn(element) : left.get(element);
  element.inert = isOut;
  if (isOut && focused) left.set(element, focused);
  // The page that closes may still hold the focus, on the button that closed it: it is shut in the same moment.
  if (!isOut && focused) requestAnimationFrame(() => giveBack(element, focused));
};

export const takeFocus: TakeFocus = (view) => {
  const element = view as HTMLElement | null;
  if (!element || element.contains(document.activeElement)) return;
  before = document.activeElement as HTMLElement | null;
  element.focus({ preventScroll: true });
  setTimeout(() => {
    before = null;
  }, OPENING);
};
