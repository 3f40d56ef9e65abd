import { useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import type { Navigation } from "./routes";

const waysBack = ["GO_BACK", "POP"];

/**
 * Calls `act` instead of going back, by the phone's button or an iPhone's swipe. `gestureEnabled: false` isn't enough:
 * an outer stack would still react to the swipe.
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
