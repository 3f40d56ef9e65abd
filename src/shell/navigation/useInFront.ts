import { useNavigation } from "@react-navigation/native";
import { useCallback } from "react";
import type { Navigation } from "./routes";

/**
 * For pages that go on by themselves. Returns a function that resolves once the page is in front: a visitor or an alert
 * may have led the user away. If the page was left for good, it never resolves.
 */
export function useInFront(): () => Promise<void> {
  const navigation = useNavigation<Navigation>();
  return useCallback(
    () =>
      new Promise((resolve) => {
        if (navigation.isFocused()) return resolve();
        const stopListening = navigation.addListener("focus", () => {
          stopListening();
          resolve();
        });
      }),
    [navigation],
  );
}
