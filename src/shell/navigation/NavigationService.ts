import { CommonActions, DrawerActions, type NavigationContainerRef } from "@react-navigation/native";
import type { RouteName, Routes } from "./routes";
import { comeBackFromVisit } from "./visit";

type Navigator = NavigationContainerRef<Routes>;

let topLevelNavigator: Navigator | null = null;

function setTopLevelNavigator(navigator: Navigator | null) {
  topLevelNavigator = navigator;
}

/** Dropped without error while no navigator is mounted: a push may be handled before the first screen. */
function navigate<Name extends RouteName>(name: Name, params?: Routes[Name]) {
  topLevelNavigator?.dispatch(CommonActions.navigate(name, params));
}

/** Call it before the app itself opens such a page: whoever is busy in another area of the menu comes back there. */
function comeBackFrom(page: RouteName) {
  if (topLevelNavigator) comeBackFromVisit(page, topLevelNavigator);
}

const closeMenu = () => topLevelNavigator?.dispatch(DrawerActions.closeDrawer());

/** Within it lies the open screen: "Auth" where nobody is signed in. */
const openArea = () => topLevelNavigator?.getRootState()?.routes.at(-1)?.name;

/** Lets code outside the screens (push handlers) change screens. */
export const NavigationService = {
  setTopLevelNavigator,
  navigate,
  comeBackFrom,
  closeMenu,
  openArea,
};
