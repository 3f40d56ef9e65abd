import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffectEvent } from "react";
import { useAppSelector } from "@/store/hooks";

/**
 * Reads data that a page shows and that isn't loaded with the home. It is read whenever the page comes to the front,
 * `reason` changes, or the home itself is read again, as when the app returns. An app may lie open for days, while
 * other phones change what it shows.
 */
export function useUpToDate(read: () => unknown, reason?: unknown) {
  const refreshes = useAppSelector(({ app }) => app.refreshes);
  const readNow = useEffectEvent(read);
  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: each refresh and each reason reads once more.
    useCallback(() => {
      readNow();
    }, [refreshes, reason]),
  );
}
