import {
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useNavigation,
} from "@react-navigation/native";
import { useCallback } from "react";

type Navigation = NavigationProp<ParamListBase>;

/**
 * Ends a wizard, wherever it was opened, and shows the home. The menu keeps what it has shown once: a wizard that
 * stayed on its stack would hold its board, its screen and its state until the app closes.
 */
export function useLeaveWizard() {
  const navigation = useNavigation<Navigation>();
  return useCallback(() => {
    const around: Navigation[] = [];
    for (let outer = navigation.getParent<Navigation>(); outer; outer = outer.getParent<Navigation>()) {
      around.push(outer);
    }
    const menu = around.find((outer) => outer.getState().type === "drawer");
    (menu ?? navigation).navigate("Home", { screen: "Accueil", params: { screen: "productsScreen" } });
    for (const outer of around) {
      const { type, key, index } = outer.getState();
      if (type === "stack" && index > 0) outer.dispatch({ ...StackActions.popToTop(), target: key });
    }
  }, [navigation]);
}
