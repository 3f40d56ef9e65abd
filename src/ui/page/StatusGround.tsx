import { NavigationContext } from "@react-navigation/native";
import { useCallback, useContext, useSyncExternalStore } from "react";
import { type ColorValue, processColor } from "react-native";
import { StatusIcons } from "@/platform/screen";

/** Whether the screen around is the one that the user sees. What stands outside the navigators is always seen. */
function useIsInFront(): boolean {
  const navigation = useContext(NavigationContext);
  const subscribe = useCallback(
    (listener: () => void) => {
      const ends = [navigation?.addListener("focus", listener), navigation?.addListener("blur", listener)];
      return () => {
        for (const end of ends) end?.();
      };
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}

/** How bright the eye finds a colour, from 0 to 255. */
function brightnessOf(color: ColorValue): number {
  const parts = processColor(color);
  if (typeof parts !== "number") return 255;
  const [red, green, blue] = [16, 8, 0].map((shift) => (parts >> shift) & 255) as [number, number, number];
  return 0.299 * red + 0.587 * green + 0.114 * blue;
}

/** Keeps the phone's clock and battery readable on the colour that lies under them. */
export function StatusGround({ color }: { color: ColorValue }) {
  const isInFront = useIsInFront();
  return isInFront && <StatusIcons color={brightnessOf(color) > 140 ? "dark" : "light"} />;
}
