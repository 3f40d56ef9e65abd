import { StackActions, useNavigation } from "@react-navigation/native";
import { useCallback } from "react";
import type { RecordId } from "@/records/types";
import type { Navigation, Routes } from "./routes";

/**
 * Ends a wizard, wherever it was opened, and shows the home, or the new device's page. The menu keeps its pages
 * mounted: a wizard that stays open would go on listening, and keep its state, until the app closes.
 */
export function useLeaveWizard() {
  const navigation = useNavigation<Navigation>();
  return useCallback(
    (itemId?: RecordId) => {
      const around: Navigation[] = [];
      for (let outer = navigation.getParent<Navigation>(); outer; outer = outer.getParent<Navigation>()) {
        around.push(outer);
      }
      const menu = around.find((outer) => outer.getState().type === "drawer");
      const params: Routes["Accueil"] =
        itemId === undefined
          ? { screen: "productsScreen" }
          : { screen: "ProductDetails", params: { itemId }, initial: false };
      (menu ?? navigation).navigate("Home", { screen: "Accueil", params });
      for (const outer of around) {
        const { type, key, index } = outer.getState();
        if (type === "stack" && index > 0) outer.dispatch({ ...StackActions.popToTop(), target: key });
      }
    },
    [navigation],
  );
}
