import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { useWindowDimensions } from "react-native";
import { orientation } from "@/platform/orientation";

/** Lets the phone be turned while the screen is in front; all others stay upright. Answers whether it lies. */
export function useTurnableScreen(): boolean {
  useFocusEffect(
    useCallback(() => {
      orientation.unlock();
      return () => {
        orientation.lock("portrait");
      };
    }, []),
  );
  const { width, height } = useWindowDimensions();
  return width > height;
}
