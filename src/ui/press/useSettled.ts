import { useEffect, useRef, useState } from "react";

const moving = Symbol();

const SETTLING = 500;

/**
 * Returns whether `what`, which comes and goes by itself, has been there for long enough to be pressed on purpose: a
 * finger already on its way is meant for what was there before. If `what` has replaced something else, it has to be
 * there for `replacingTime` (ms).
 */
export function useSettled(what: unknown, replacingTime = SETTLING): boolean {
  const [settled, setSettled] = useState<unknown>();
  const isFree = useRef(true);
  useEffect(() => {
    const settlingTime = isFree.current ? SETTLING : replacingTime;
    isFree.current &&= what === undefined;
    const timer = setTimeout(() => {
      isFree.current = what === undefined;
      setSettled(what);
    }, settlingTime);
    return () => {
      clearTimeout(timer);
      setSettled(moving);
    };
  }, [what, replacingTime]);
  return settled === what;
}
