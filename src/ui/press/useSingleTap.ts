import { useCallback, useRef } from "react";

/** Longer than the pause between the two halves of a double tap. */
const DOUBLE_TAP = 500;

/**
 * For buttons that give way to others in the same place: the second half of a double tap would press one of those,
 * unseen. What is wrapped by one of these runs once for both halves.
 */
export function useSingleTap() {
  const last = useRef(Number.NEGATIVE_INFINITY);
  return useCallback(
    (action: () => unknown) => () => {
      const now = performance.now();
      if (now - last.current < DOUBLE_TAP) return;
      last.current = now;
      action();
    },
    [],
  );
}
