import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { useWindowDimensions } from "react-native";
import { orientation } from "@/platform/orientation";

/** The screen that has set the orientation last: the one that it covers is told only afterwards. */
let holder: object | undefined;

/**
 * Lets the phone be turned while the screen is in front, or has it lie; all others stay upright. Answers whether it
 * lies.
 */
export function useTurnableScreen(mustLie = false): boolean {
  useFocusEffect(
    useCallback(() => {
      const own = {};
      holder = own;
      if (mustLie) orientation.lock("landscape");
      else orientation.unlock();
      return () => {
        if (holder === own) orientation.lock("portrait");
      };
    }, [mustLie]),
  );
  const { width, height } = useWindowDimensions();
  return width > height;
}
