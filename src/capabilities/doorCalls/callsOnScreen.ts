import { Hold, useHold, useIsHeld, usePageInFront } from "@/ui";

const calls = new Hold();
const livingCalls = new Hold();

/** Marks a call as on the screen while its page is in front, even if the call has ended. */
export function useCallOnScreen(isLiving: boolean) {
  const isInFront = usePageInFront();
  useHold(calls, isInFront);
  useHold(livingCalls, isInFront && isLiving);
}

/** Whether a call is on the screen: nothing else may lie over its controls. */
export const useIsCallOnScreen = () => useIsHeld(calls);

/** Whether a call on the screen still goes on: then no question may interrupt it, either. */
export const useIsLivingCallOnScreen = () => useIsHeld(livingCalls);
