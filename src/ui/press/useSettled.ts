import { useEffect, useRef, useState } from "react";

const moving = Symbol();

const SETTLING = 500;

/**
 * Whether what comes and goes by itself has done so for long enough: a finger on its way is meant for what was there
 * before. What takes the place of something else may need longer (ms). Nothing, at the start, has always been there.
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
