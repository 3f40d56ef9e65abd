import type { NavigationProp } from "@react-navigation/native";
import { type RefObject, useEffect, useEffectEvent, useRef } from "react";
import type { PagerHandle } from "./Pager";

type Navigation = Pick<NavigationProp<ReactNavigation.RootParamList>, "addListener" | "getState">;

const REWIND_DELAY_MS = 1000;

/**
 * Turns a screen's pager back to its first page once the user has gone on from the screen. If the user is only called
 * away, by a visitor at the door for instance, the pager stays as it is.
 */
export function usePagerAutoRewind(
  navigation: Navigation,
  pager: RefObject<Pick<PagerHandle, "setPageWithoutAnimation"> | null>,
  setPageIndex?: (index: number) => void,
) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const rewind = useEffectEvent(() => {
    setPageIndex?.(0);
    // A page that is covered doesn't play any animation.
    pager.current?.setPageWithoutAnimation(0);
  });

  useEffect(
    () =>
      navigation.addListener("blur", ({ target }) => {
        const { routes, index } = navigation.getState();
        if (!pager.current || routes[index]?.key === target) return;
        clearTimeout(timer.current);
        timer.current = setTimeout(rewind, REWIND_DELAY_MS);
      }),
    [navigation, pager],
  );

  // A user who comes back earlier finds the page as it was: it may be moving a gate.
  useEffect(() => navigation.addListener("focus", () => clearTimeout(timer.current)), [navigation]);
  useEffect(() => () => clearTimeout(timer.current), []);
}
