import { useEffect, useState } from "react";

/** Longer than the pause between the two halves of a double tap. */
const DOUBLE_TAP = 500;

interface Appearance {
  /** Names what is shown: under another name, it is new to the user. */
  name?: string;
  isShown?: boolean;
  /** For how long it takes no press, in ms. */
  settlingTime?: number;
}

/** Whether what has appeared may be pressed: the second half of a double tap was meant for what was there before. */
export function useSettled({
  name = "",
  isShown = true,
  settlingTime = DOUBLE_TAP,
}: Appearance = {}): boolean {
  const [settled, setSettled] = useState<string>();
  useEffect(() => {
    if (!isShown) return;
    const timer = setTimeout(() => setSettled(name), settlingTime);
    return () => {
      clearTimeout(timer);
      setSettled(undefined);
    };
  }, [name, isShown, settlingTime]);
  return isShown && settled === name;
}
