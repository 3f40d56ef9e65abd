import { CommonActions, DrawerActions, type NavigationContainerRef } from "@react-navigation/native";
import type { RouteName, Routes } from "./routes";

type Navigator = NavigationContainerRef<Routes>;

let topLevelNavigator: Navigator | null = null;

function setTopLevelNavigator(navigator: Navigator | null) {
  topLevelNavigator = navigator;
}

/** Dropped without error while no navigator is mounted: a push may be handled before the first screen. */
function navigate<Name extends RouteName>(name: Name, params?: Routes[Name]) {
  topLevelNavigator?.dispatch(CommonActions.navigate(name, params));
}

const closeMenu = () => topLevelNavigator?.dispatch(DrawerActions.closeDrawer());

const openScreen = () => topLevelNavigator?.getCurrentRoute()?.name;

/** Lets code outside the screens (push handlers) change screens. */
export const NavigationService = { setTopLevelNavigator, navigate, closeMenu, openScreen };
