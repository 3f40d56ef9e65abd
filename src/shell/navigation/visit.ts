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

/** Where the menu has led: the dashboard, the user's own pages beside it, the catalogue with its wizards, and more. */
function openArea(navigator: Navigator): string[] {
  const states = openStates(navigator);
  const menu = states.findIndex(({ type }) => type === "drawer");
  const around = states.slice(menu, menu + 2).filter(({ type }) => type === "drawer" || type === "tab");
  return around.map(({ routes, index }) => routes[index]?.name ?? "");
}

const areSame = (one: string[], other: string[]) => one.join() === other.join();

/**
 * For a page to which the app itself is about to lead the user. Whoever leaves it goes on in the area where he was busy,
 * and finds that as it was; whoever has moved on to yet another one stays there.
 */
export function comeBackFromVisit(page: RouteName, navigator: Navigator): void {
  const busyIn = openArea(navigator);
  let key: string | undefined;
  let area: string[] = [];
  const stop = navigator.addListener("state", () => {
    const routes = openStates(navigator).flatMap((state) => state.routes);
    if (!key) {
      key = routes.findLast(({ name }) => name === page)?.key;
      area = openArea(navigator);
      return;
    }
    const isHere = areSame(openArea(navigator), area);
    if (isHere && routes.some((route) => route.key === key)) return;
    stop();
    const [screen, tab] = busyIn;
    if (!isHere || !screen || areSame(busyIn, area)) return;
    const params = tab === undefined ? undefined : { screen: tab };
    navigator.dispatch(CommonActions.navigate("App", { screen, params }));
  });
}
