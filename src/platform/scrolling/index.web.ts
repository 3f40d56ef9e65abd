import type { Scrolling } from "./types";

interface ScrollTarget extends ScrollToOptions {
  x?: number;
  y?: number;
}

let isTouchHeld = false;

function releaseTouch() {
  isTouchHeld = false;
}

// Browsers settle when the finger comes down whether they will ask, so the listener has to be there before.
window.addEventListener(
  "touchmove",
  (event) => {
    if (isTouchHeld && event.cancelable) event.preventDefault();
  },
  { passive: false },
);
// A mouse holds, too, and ends no touch.
window.addEventListener("pointerup", releaseTouch);
window.addEventListener("pointercancel", releaseTouch);

export const scrolling: Scrolling = {
  holdTouch() {
    isTouchHeld = true;
    // A mouse on selected text would drag the text away, and leave what it holds behind.
    getSelection()?.removeAllRanges();
  },
  allowAnimated(list) {
    const element = list?.getScrollableNode() as Element | undefined;
    if (!element) return;
    // Reanimated calls the element itself, and names the place as React Native does.
    element.scrollTo = (target: ScrollTarget | number = {}, top?: number) => {
      const { x, y, ...place } = typeof target === "number" ? { x: target, y: top } : target;
      element.scroll({ left: x, top: y, behavior: "smooth", ...place });
    };
  },
};
