import type { RouteTaking } from "@/shell/navigation/routes";
import { useStep } from "@/shell/navigation/useStep";
import { usePagerAutoRewind, usePages } from "@/ui";

interface GuideParams {
  goBackDestination: RouteTaking<undefined>;
}

/** The pages of a guide. After the last one comes the next step; going back from the first one leaves the guide. */
export function useGuidePages(pageCount: number, next: RouteTaking<undefined>) {
  const { navigation, params, goTo } = useStep<GuideParams>();
  const goOn = () => goTo(next);
  const leave = () => (params.goBackDestination ? goTo(params.goBackDestination) : navigation.goBack());
  const { pager, setPage, ...pages } = usePages(pageCount, { goOn, leave });
  usePagerAutoRewind(navigation, pager, setPage);
  return { ...pages, goOn };
}
