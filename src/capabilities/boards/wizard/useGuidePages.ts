import { useRef, useState } from "react";
import { useStep } from "@/shell/navigation/useStep";
import { type PagerHandle, usePagerAutoRewind } from "@/ui";

interface GuideParams {
  next: string;
  goBackDestination: string;
}

/** A guide of several pages: on past the last one lies the next step, back before the first one the way out. */
export function useGuidePages(pageCount: number, next: string) {
  const { navigation, params } = useStep<GuideParams>();
  const pager = useRef<PagerHandle>(null);
  const [page, setPage] = useState(0);
  usePagerAutoRewind(navigation, pager, setPage);

  const leave = () => navigation.navigate(next);
  const goNext = () => (page < pageCount - 1 ? pager.current?.setPage(page + 1) : leave());
  const goBack = () => {
    if (page > 0) pager.current?.setPage(page - 1);
    else if (params.goBackDestination) navigation.navigate(params.goBackDestination);
    else navigation.goBack();
  };
  return { page, pagerProps: { ref: pager, onPageSelected: setPage }, goNext, goBack, leave };
}
