import { useRef, useState } from "react";
import type { PagerHandle } from "./Pager";
import { useBackButton } from "./useBackButton";

interface Ways {
  /** Past the last page. */
  leave: () => void;
  /** Before the first one. */
  goOut: () => void;
}

/** The pages of one step, and the ways on and back through them. */
export function usePages(pageCount: number, { leave, goOut }: Ways) {
  const pager = useRef<PagerHandle>(null);
  const [page, setPage] = useState(0);
  const goBack = () => (page > 0 ? pager.current?.setPage(page - 1) : goOut());
  useBackButton(page > 0, goBack);
  return {
    page,
    pager,
    setPage,
    pagerProps: { ref: pager, onPageSelected: setPage },
    goNext: () => (page < pageCount - 1 ? pager.current?.setPage(page + 1) : leave()),
    goBack,
  };
}
