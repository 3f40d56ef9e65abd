import { NavigationContext } from "@react-navigation/native";
import { createContext, useContext, useEffect, useEffectEvent, useRef } from "react";
import type { ViewInstance } from "react-native";
import { takeFocus } from "@/platform/focus";

/** How long the other titles that are drawn with a page may take to come, in ms. */
const OPENING = 600;

/** The page that opens, or whose next step comes: its first title has been found. */
let opening: object | undefined;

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
    if (!page?.isFocused() || opening === page) return;
    opening = page;
    const end = () => {
      if (opening === page) opening = undefined;
    };
    // A busy phone draws late, but its timers ring late, too.
    const timer = setTimeout(end, OPENING);
    const giveUp = takeFocus(title.current);
    return () => {
      clearTimeout(timer);
      end();
      giveUp?.();
    };
  });
  useEffect(() => (isTurnedAway ? undefined : begin()), [isTurnedAway]);
  return title;
}
