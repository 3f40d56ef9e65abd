import {
  type NavigationProp,
  type ParamListBase,
  useFocusEffect,
  useNavigation,
} from "@react-navigation/native";
import { useCallback } from "react";
import { backButton } from "@/platform/backButton";

/** The phone's back button leads to the welcome screen, which else keeps it still for the pages above it. */
export function useBackToWelcome() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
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
