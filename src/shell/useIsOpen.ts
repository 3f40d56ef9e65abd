import { useCallback, useEffect, useRef } from "react";

/** For work that outlives its page or dialog. Returns a function that tells whether the component is still mounted. */
export function useIsOpen(): () => boolean {
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return useCallback(() => isOpen.current, []);
}
