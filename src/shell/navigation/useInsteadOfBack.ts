import { useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import type { Navigation } from "./routes";

const waysBack = ["GO_BACK", "POP"];

/**
 * Has every way back do this instead: the phone's button, and an iPhone's swipe. With `gestureEnabled: false`, the swipe
 * would go to the stack around the page's own; here each of them asks the page before it drops it.
 */
export function useInsteadOfBack(isActive: boolean, act: () => void) {
  const navigation = useNavigation<Navigation>();
  const handle = useEffectEvent(act);
  useEffect(() => {
    if (!isActive) return;
    return navigation.addListener("beforeRemove", (event) => {
      if (!waysBack.includes(event.data.action.type)) return;
      event.preventDefault();
      handle();
    });
  }, [navigation, isActive]);
}
