import type { ViewStyle } from "react-native";

const diameter = 20;

/** A disc in a bottom corner, above every screen. */
export const badgeStyle: ViewStyle = {
  position: "absolute",
  bottom: 10,
  width: diameter,
  height: diameter,
  borderRadius: diameter / 2,
  alignItems: "center",
  justifyContent: "center",
};
