import { phoneBridge } from "./phoneBridge";

/** How long the keyboard stays when a field loses the focus, in ms. A pressed button would otherwise move away. */
const PRESS = 300;

const notTyped = ["checkbox", "radio", "range", "file", "button", "submit"];

function isTyping(): boolean {
  const element = document.activeElement;
  if (element instanceof HTMLTextAreaElement) return !element.readOnly;
  return element instanceof HTMLInputElement && !element.readOnly && !notTyped.includes(element.type);
}

/** Tells the simulated phone when its keyboard is needed. */
export function watchTyping(): () => void {
  let last = false;
  const tell = () => {
    if (isTyping() === last) return;
    last = !last;
    phoneBridge.send({ type: "keyboard", isWanted: last });
  };
  const follow = () => {
    if (isTyping()) tell();
    else setTimeout(tell, PRESS);
  };
  document.addEventListener("focusin", follow);
  document.addEventListener("focusout", follow);
  return () => {
    document.removeEventListener("focusin", follow);
    document.removeEventListener("focusout", follow);
  };
}

/**
 * Whether the element is a list with more content than it can show. A sheet's list has the overflow "hidden" until it
 * has measured its content, so not only "auto" and "scroll" count.
 */
function hasMore(element: Element): boolean {
  return getComputedStyle(element).overflowY !== "visible" && element.scrollHeight > element.clientHeight + 1;
}

/** How much stays visible below the field, in px, to show that there is more. */
const BELOW = 16;

/** On a phone, a list that shrinks scrolls the focused field back into sight by itself. In a browser it doesn't. */
export function showFocused() {
  const field = document.activeElement;
  let list = field?.parentElement;
  while (list && !hasMore(list)) list = list.parentElement;
  if (!field || !list) return;
  const hidden = field.getBoundingClientRect().bottom + BELOW - list.getBoundingClientRect().bottom;
  if (hidden > 0) list.scrollTop += hidden;
}
