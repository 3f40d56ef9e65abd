import { Hold, useHold, useIsHeld, usePageInFront } from "@/ui";

const calls = new Hold();
const livingCalls = new Hold();

/** Says that this component shows a call, also one that has ended, while its page is in front. */
export function useCallOnScreen(isLiving: boolean) {
  const isInFront = usePageInFront();
  useHold(calls, isInFront);
  useHold(livingCalls, isInFront && isLiving);
}

/** Whether a call is on the screen: nothing else may lie over its controls. */
export const useIsCallOnScreen = () => useIsHeld(calls);

/** Whether no question may interrupt it, either. */
export const useIsLivingCallOnScreen = () => useIsHeld(livingCalls);
