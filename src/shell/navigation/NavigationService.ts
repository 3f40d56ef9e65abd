import { CommonActions, DrawerActions, type NavigationContainerRef } from "@react-navigation/native";
import { comeBackFromVisit } from "./comeBackFromVisit";
import type { RouteName, Routes } from "./routes";

type Navigator = NavigationContainerRef<Routes>;

let topLevelNavigator: Navigator | null = null;

function setTopLevelNavigator(navigator: Navigator | null) {
  topLevelNavigator = navigator;
}

/** Does nothing while no navigator is mounted: a push message may be handled before the first screen. */
function navigate<Name extends RouteName>(name: Name, params?: Routes[Name]) {
  topLevelNavigator?.dispatch(CommonActions.navigate(name, params));
}

/** Call this before the app opens a page by itself: users who leave the page then come back to where they were. */
function comeBackFrom(page: RouteName) {
  if (topLevelNavigator) comeBackFromVisit(page, topLevelNavigator);
}

const closeMenu = () => topLevelNavigator?.dispatch(DrawerActions.closeDrawer());

/** Returns the area with the open screen: "Auth" while nobody is signed in. */
const openArea = () => topLevelNavigator?.getRootState()?.routes.at(-1)?.name;

const openPage = () => topLevelNavigator?.getCurrentRoute()?.name;

/** Lets code outside the screens (push handlers) change screens. */
export const NavigationService = {
  setTopLevelNavigator,
  navigate,
  comeBackFrom,
  closeMenu,
  openArea,
  openPage,
};
