import { useFocusEffect, useNavigation } from "@react-navigation/native";
import { useCallback } from "react";
import { backButton } from "@/platform/backButton";
import type { Navigation } from "@/shell/navigation/routes";

type Way = (navigation: Navigation) => void;

export const toWelcome: Way = ({ navigate }) => navigate("Access");
export const onePageBack: Way = ({ goBack }) => goBack();

/** Sets where the phone's back button leads from this page. The welcome screen below would otherwise block it. */
export function useWayBack(leave: Way) {
  const navigation = useNavigation<Navigation>();
  useFocusEffect(
    useCallback(
      () =>
        backButton.subscribe(() => {
          leave(navigation);
          return true;
        }),
      [navigation, leave],
    ),
  );
}
