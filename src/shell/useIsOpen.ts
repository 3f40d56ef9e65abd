import { useCallback, useEffect, useRef } from "react";

/** Tells work that outlives the page or the dialog that began it whether that is still open. */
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
