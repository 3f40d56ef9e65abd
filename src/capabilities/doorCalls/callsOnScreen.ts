import { NavigationContext } from "@react-navigation/native";
import { useContext, useEffect, useState, useSyncExternalStore } from "react";

const shown = new Set<object>();
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

function setShown(view: object, isShown: boolean) {
  if (isShown) shown.add(view);
  else shown.delete(view);
  for (const listener of listeners) listener();
}

/** Says that this component shows a call, also one that has ended, while its page is in front. */
export function useCallOnScreen() {
  const page = useContext(NavigationContext);
  const [view] = useState(() => ({}));
  useEffect(() => {
    const follow = () => setShown(view, page?.isFocused() ?? true);
    const stopListening = [page?.addListener("focus", follow), page?.addListener("blur", follow)];
    follow();
    return () => {
      for (const stop of stopListening) stop?.();
      setShown(view, false);
    };
  }, [page, view]);
}

/** Whether a call is on the screen: nothing else may lie over its controls. */
export const useIsCallOnScreen = () => useSyncExternalStore(subscribe, () => shown.size > 0);
