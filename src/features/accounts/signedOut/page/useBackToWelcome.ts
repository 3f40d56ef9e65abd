import { useFocusEffect, useNavigation } from "@react-navigation/native";
import { useCallback } from "react";
import { backButton } from "@/platform/backButton";
import type { Navigation } from "@/shell/navigation/routes";

/** The phone's back button leads to the welcome screen, which else keeps it still for the pages above it. */
export function useBackToWelcome() {
  const navigation = useNavigation<Navigation>();
  useFocusEffect(
    useCallback(
      () =>
        backButton.subscribe(() => {
          navigation.navigate("Access");
          return true;
        }),
      [navigation],
    ),
  );
}
