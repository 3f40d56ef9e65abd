import { Hold, useHold, useIsHeld, usePageInFront } from "@/ui";

const calls = new Hold();

/** Says that this component shows a call, also one that has ended, while its page is in front. */
export const useCallOnScreen = () => useHold(calls, usePageInFront());

/** Whether a call is on the screen: nothing else may lie over its controls. */
export const useIsCallOnScreen = () => useIsHeld(calls);
