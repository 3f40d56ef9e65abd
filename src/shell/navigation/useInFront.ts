import { useNavigation } from "@react-navigation/native";
import { useCallback } from "react";
import type { Navigation } from "./routes";

/**
 * For pages that go on by themselves: gives a function that resolves once the page is in front. A visitor or an alert
 * may have led away meanwhile; then that is when the user is back. A page that was left for good goes nowhere.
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
