import { useCallback, useEffect, useRef } from "react";

/** Returns a function for work that outlives its page or dialog: it tells whether that is still open. */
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
