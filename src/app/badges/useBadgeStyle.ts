import type { ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

const diameter = 20;

/** A disc in a bottom corner that covers part of every screen, but not the phone's own bar. */
export function useBadgeStyle(): ViewStyle {
  const { bottom } = useSafeAreaInsets();
  return {
    position: "absolute",
    // No higher than needed, because the buttons of wizards lie just above.
    bottom: Math.max(10, bottom),
    width: diameter,
    height: diameter,
    borderRadius: diameter / 2,
    alignItems: "center",
    justifyContent: "center",
  };
}
