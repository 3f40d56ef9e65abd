import { useLayoutEffect, useState } from "react";

/**
 * A page's first effects can run after the user's first press, and undo it. Setting state in a layout effect makes
 * React run them before that press. A component that draws one page after another passes the present one as `page`.
 */
export function useReadyWhenDrawn(page: unknown = true) {
  const [, settle] = useState<unknown>();
  useLayoutEffect(() => settle(() => page), [page]);
}
