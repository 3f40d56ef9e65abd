import { CommonActions, type NavigationContainerRef, type NavigationState } from "@react-navigation/native";
import type { RouteName, Routes } from "./routes";

type Navigator = Pick<NavigationContainerRef<Routes>, "dispatch" | "getRootState" | "addListener">;

/** The navigators around the open screen, from the outermost in. */
function openStates(navigator: Navigator): NavigationState[] {
  const states: NavigationState[] = [];
  let state = navigator.getRootState() as NavigationState | undefined;
  while (state?.routes) {
    states.push(state);
    state = state.routes[state.index ?? 0]?.state as NavigationState | undefined;
  }
  return states;
}

/** Which of the menu's areas the user is in: the dashboard, the user's own pages beside it, the catalogue, and more. */
function openMenuArea(navigator: Navigator): string[] {
  const states = openStates(navigator);
  const menu = states.findIndex(({ type }) => type === "drawer");
  const around = states.slice(menu, menu + 2).filter(({ type }) => type === "drawer" || type === "tab");
  return around.map(({ routes, index }) => routes[index]?.name ?? "");
}

const areSame = (one: string[], other: string[]) => one.join() === other.join();

/** Brings users who leave `page` back to the area that is open now, unless they have moved on to yet another one. */
export function comeBackFromVisit(page: RouteName, navigator: Navigator): void {
  const formerArea = openMenuArea(navigator);
  let pageKey: string | undefined;
  let visitedArea: string[] = [];
  const stop = navigator.addListener("state", () => {
    const routes = openStates(navigator).flatMap((state) => state.routes);
    if (!pageKey) {
      pageKey = routes.findLast(({ name }) => name === page)?.key;
      visitedArea = openMenuArea(navigator);
      return;
    }
    const isInVisitedArea = areSame(openMenuArea(navigator), visitedArea);
    if (isInVisitedArea && routes.some((route) => route.key === pageKey)) return;
    stop();
    const [screen, tab] = formerArea;
    if (!isInVisitedArea || !screen || areSame(formerArea, visitedArea)) return;
    const params = tab === undefined ? undefined : { screen: tab };
    navigator.dispatch(CommonActions.navigate("App", { screen, params }));
  });
}
