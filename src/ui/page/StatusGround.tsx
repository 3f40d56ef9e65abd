import { type ColorValue, processColor } from "react-native";
import { StatusIcons } from "@/platform/screen";
import { usePageInFront } from "./usePageInFront";

/** How bright the eye finds a colour, from 0 to 255. */
function brightnessOf(color: ColorValue): number {
  const parts = processColor(color);
  if (typeof parts !== "number") return 255;
  const [red, green, blue] = [16, 8, 0].map((shift) => (parts >> shift) & 255) as [number, number, number];
  return 0.299 * red + 0.587 * green + 0.114 * blue;
}

/** Keeps the phone's clock and battery readable on the colour that lies under them. */
export function StatusGround({ color }: { color: ColorValue }) {
  const isInFront = usePageInFront();
  return isInFront && <StatusIcons color={brightnessOf(color) > 140 ? "dark" : "light"} />;
}
