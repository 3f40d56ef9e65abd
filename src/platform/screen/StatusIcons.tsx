import { StatusBar } from "react-native";
import type { StatusIconsProps } from "./types";

/** The colour of clock and battery, which the phone draws over the app. The component mounted last decides. */
export function StatusIcons({ color }: StatusIconsProps) {
  return <StatusBar barStyle={color === "dark" ? "dark-content" : "light-content"} />;
}
