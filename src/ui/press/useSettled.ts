import { useEffect, useState } from "react";

const moving = Symbol();

/**
 * Whether what comes and goes by itself has done so for long enough (ms): a finger on its way is meant for what was
 * there before. Nothing, at the start, has always been there.
 */
export function useSettled(what: unknown, settlingTime = 500): boolean {
  const [settled, setSettled] = useState<unknown>();
  useEffect(() => {
    const timer = setTimeout(setSettled, settlingTime, what);
    return () => {
      clearTimeout(timer);
      setSettled(moving);
    };
  }, [what, settlingTime]);
  return settled === what;
}
