import {
  CommonActions,
  DrawerActions,
  type NavigationContainerRef,
  type ParamListBase,
} from "@react-navigation/native";

type Navigator = NavigationContainerRef<ParamListBase>;

let topLevelNavigator: Navigator | null = null;

function setTopLevelNavigator(navigator: Navigator | null) {
  topLevelNavigator = navigator;
}

/** Dropped without error while no navigator is mounted: a push may be handled before the first screen. */
function navigate(name: string, params?: object) {
  topLevelNavigator?.dispatch(CommonActions.navigate(name, params));
}

const closeMenu = () => topLevelNavigator?.dispatch(DrawerActions.closeDrawer());

const openScreen = () => topLevelNavigator?.getCurrentRoute()?.name;

/** Lets code outside the screens (push handlers) change screens. */
export const NavigationService = { setTopLevelNavigator, navigate, closeMenu, openScreen };
