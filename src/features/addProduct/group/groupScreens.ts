import { GroupHomeScreen } from "./GroupHomeScreen";
import { GroupSelectProductsScreen } from "./GroupSelectProductsScreen";
import { GroupSelectTypeScreen } from "./GroupSelectTypeScreen";

/** The steps of the group wizard by their routes. */
export const groupScreens = {
  GroupHome: GroupHomeScreen,
  GroupSelectType: GroupSelectTypeScreen,
  GroupSelectProducts: GroupSelectProductsScreen,
};
