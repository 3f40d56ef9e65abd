import type { HoldTouchScroll } from "./types";

let isHeld = false;

function release() {
  isHeld = false;
}

// Browsers settle when the finger comes down whether they will ask, so the listener has to be there before.
window.addEventListener(
  "touchmove",
  (event) => {
    if (isHeld && event.cancelable) event.preventDefault();
  },
  { passive: false },
);
window.addEventListener("touchend", release);
window.addEventListener("touchcancel", release);

export const holdTouchScroll: HoldTouchScroll = () => {
  isHeld = true;
};
