import type { ImageSourcePropType } from "react-native";

/** The drawer menu's pictures, 24 by 24 in their own colours. */
export const drawerIcons: Readonly<Record<string, ImageSourcePropType | undefined>> = {
  light: require("../../assets/drawer/light.png"),
  heater: require("../../assets/drawer/heater.png"),
  gate: require("../../assets/drawer/gate.png"),
  plug: require("../../assets/drawer/plug.png"),
  shutter: require("../../assets/drawer/shutter.png"),
  scenarios: require("../../assets/drawer/scenarios.png"),
  add: require("../../assets/drawer/add.png"),
  settings: require("../../assets/drawer/settings.png"),
  about: require("../../assets/drawer/about.png"),
  power: require("../../assets/drawer/power.png"),
  home: require("../../assets/drawer/home.png"),
  account: require("../../assets/drawer/user.png"),
  notifications: require("../../assets/drawer/notifications.png"),
  star: require("../../assets/drawer/star.png"),
};
