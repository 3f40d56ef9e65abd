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

/** The area of the menu that is open: the home, the catalogue with its wizards, and more. */
function openArea(navigator: Navigator): string | undefined {
  const menu = openStates(navigator).find(({ type }) => type === "drawer");
  return menu?.routes[menu.index]?.name;
}

/**
 * For a page to which the app itself is about to lead the user. Whoever leaves it goes on in the area where he was busy,
 * and finds that as it was; whoever has moved on to yet another one stays there.
 */
export function comeBackFromVisit(page: RouteName, navigator: Navigator): void {
  const busyIn = openArea(navigator);
  let key: string | undefined;
  let area: string | undefined;
  const stop = navigator.addListener("state", () => {
    const routes = openStates(navigator).flatMap((state) => state.routes);
    if (!key) {
      key = routes.findLast(({ name }) => name === page)?.key;
      area = openArea(navigator);
      return;
    }
    const isHere = openArea(navigator) === area;
    if (isHere && routes.some((route) => route.key === key)) return;
    stop();
    if (isHere && busyIn && busyIn !== area)
      navigator.dispatch(CommonActions.navigate("App", { screen: busyIn }));
  });
}
