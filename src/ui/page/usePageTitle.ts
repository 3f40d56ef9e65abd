import { NavigationContext } from "@react-navigation/native";
import { createContext, useContext, useEffect, useEffectEvent, useRef } from "react";
import type { ViewInstance } from "react-native";
import { takeFocus } from "@/platform/focus";

/** How long after a page's title, in ms, the other titles that are drawn with it may come. */
const OPENING = 600;

let begun: { page: object; at: number } | undefined;

/** Whether the user has turned away from this step of a page, or hasn't come to it yet. */
export const IsTurnedAway = createContext(false);

/**
 * Has screen readers of phones begin with the first title of a page that opens, and with that of each step which
 * follows there. Returns the reference that the title needs.
 */
export function usePageTitle() {
  const title = useRef<ViewInstance>(null);
  const page = useContext(NavigationContext);
  const isTurnedAway = useContext(IsTurnedAway);
  const begin = useEffectEvent(() => {
    if (!page?.isFocused()) return;
    if (begun?.page === page && performance.now() - begun.at < OPENING) return;
    begun = { page, at: performance.now() };
    const giveUp = takeFocus(title.current);
    return () => {
      begun = undefined;
      giveUp?.();
    };
  });
  useEffect(() => (isTurnedAway ? undefined : begin()), [isTurnedAway]);
  return title;
}
