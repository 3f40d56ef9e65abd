import type { RouteTaking } from "@/shell/navigation/routes";
import { useStep } from "@/shell/navigation/useStep";
import { usePagerAutoRewind, usePages } from "@/ui";

interface GuideParams {
  goBackDestination: RouteTaking<undefined>;
}

/** A guide of several pages: on past the last one lies the next step, back before the first one the way out. */
export function useGuidePages(pageCount: number, next: RouteTaking<undefined>) {
  const { navigation, params, goTo } = useStep<GuideParams>();
  const leave = () => goTo(next);
  const goOut = () => (params.goBackDestination ? goTo(params.goBackDestination) : navigation.goBack());
  const { pager, setPage, ...pages } = usePages(pageCount, { leave, goOut });
  usePagerAutoRewind(navigation, pager, setPage);
  return { ...pages, leave };
}
