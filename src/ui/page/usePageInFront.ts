import { NavigationContext } from "@react-navigation/native";
import { useCallback, useContext, useSyncExternalStore } from "react";

/** Returns whether the component's page is in front; always true for a component outside of pages. */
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
