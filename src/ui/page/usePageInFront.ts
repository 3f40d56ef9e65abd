import { NavigationContext } from "@react-navigation/native";
import { useCallback, useContext, useSyncExternalStore } from "react";

/** Whether the page that the component stands on is in front. What stands on none always is. */
export function usePageInFront(): boolean {
  const page = useContext(NavigationContext);
  const subscribe = useCallback(
    (listener: () => void) => {
      const stopListening = [page?.addListener("focus", listener), page?.addListener("blur", listener)];
      return () => {
        for (const stop of stopListening) stop?.();
      };
    },
    [page],
  );
  return useSyncExternalStore(subscribe, () => page?.isFocused() ?? true);
}
