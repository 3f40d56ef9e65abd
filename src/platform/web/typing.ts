import { phoneBridge } from "./phoneBridge";

/** The keyboard stays for so long, in ms: closing at once, it would move a pressed button from under the finger. */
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

/** Whether the list is too long for its place. A sheet's list begins to scroll only once it has noticed that itself. */
function hasMore(element: Element): boolean {
  return getComputedStyle(element).overflowY !== "visible" && element.scrollHeight > element.clientHeight + 1;
}

/** How much stays visible below the field, in px, to show that there is more. */
const BELOW = 16;

/** The lists of phones bring the field that has the focus back into sight when they shrink; those of browsers don't. */
export function showFocused() {
  const field = document.activeElement;
  let list = field?.parentElement;
  while (list && !hasMore(list)) list = list.parentElement;
  if (!field || !list) return;
  const hidden = field.getBoundingClientRect().bottom + BELOW - list.getBoundingClientRect().bottom;
  if (hidden > 0) list.scrollTop += hidden;
}
