import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { orientation } from "@/platform/orientation";
import { useRoom } from "@/platform/screen";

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
  // React Native doesn't hear that an iPhone is turned if it was started out of sight, as by a ring.
  const { width, height } = useRoom();
  return width > height;
}
