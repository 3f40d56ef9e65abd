import { useLayoutEffect, useState } from "react";

/**
 * What a page does once it has been drawn can come after a press on it, and undo that: a navigator sets its first
 * state then, over the page that the press has opened. An update while the page is put in place has React do all of it
 * before any press. `page` is what this is about, where that changes.
 */
export function useReadyWhenDrawn(page: unknown = true) {
  const [, settle] = useState<unknown>();
  useLayoutEffect(() => settle(() => page), [page]);
}
