import { useLayoutEffect, useState } from "react";

/**
 * A page's first effects can run after the user's first press, and undo it. Setting state in a layout effect makes
 * React run them before. Pass what is drawn as `page` if it changes.
 */
export function useReadyWhenDrawn(page: unknown = true) {
  const [, settle] = useState<unknown>();
  useLayoutEffect(() => settle(() => page), [page]);
}
