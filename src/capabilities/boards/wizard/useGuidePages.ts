import { useRef, useState } from "react";
import type { RouteTaking } from "@/shell/navigation/routes";
import { useStep } from "@/shell/navigation/useStep";
import { type PagerHandle, usePagerAutoRewind } from "@/ui";

interface GuideParams {
  goBackDestination: RouteTaking<undefined>;
}

/** A guide of several pages: on past the last one lies the next step, back before the first one the way out. */
export function useGuidePages(pageCount: number, next: RouteTaking<undefined>) {
  const { navigation, params, goTo } = useStep<GuideParams>();
  const pager = useRef<PagerHandle>(null);
  const [page, setPage] = useState(0);
  usePagerAutoRewind(navigation, pager, setPage);

  const leave = () => goTo(next);
  const goNext = () => (page < pageCount - 1 ? pager.current?.setPage(page + 1) : leave());
  const goBack = () => {
    if (page > 0) pager.current?.setPage(page - 1);
    else if (params.goBackDestination) goTo(params.goBackDestination);
    else navigation.goBack();
  };
  return { page, pagerProps: { ref: pager, onPageSelected: setPage }, goNext, goBack, leave };
}
