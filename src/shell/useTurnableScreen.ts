import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { useWindowDimensions } from "react-native";
import { orientation } from "@/platform/orientation";

/**
 * Lets the phone be turned while the screen is in front, or has it lie; all others stay upright. Answers whether it
 * lies.
 */
export function useTurnableScreen(mustLie = false): boolean {
  useFocusEffect(
    useCallback(() => {
      if (mustLie) orientation.lock("landscape");
      else orientation.unlock();
      return () => {
        orientation.lock("portrait");
      };
    }, [mustLie]),
  );
  const { width, height } = useWindowDimensions();
  return width > height;
}
