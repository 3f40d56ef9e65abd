import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { orientation } from "@/platform/orientation";
import { useRoom } from "@/platform/screen";

/**
 * The screen that has set the orientation last. The previous screen may lose the focus later, and must not reset the
 * orientation then.
 */
let holder: object | undefined;

/**
 * Lets the phone be turned while the screen is in front, or with `mustBeLandscape` shows the screen in landscape. All
 * other screens stay upright. Returns whether the screen is in landscape.
 */
export function useTurnableScreen(mustBeLandscape = false): boolean {
  useFocusEffect(
    useCallback(() => {
      const own = {};
      holder = own;
      if (mustBeLandscape) orientation.lock("landscape");
      else orientation.unlock();
      return () => {
        if (holder === own) orientation.lock("portrait");
      };
    }, [mustBeLandscape]),
  );
  // React Native doesn't hear that an iPhone is turned if the app was started in the background, as by a ring.
  const { width, height } = useRoom();
  return width > height;
}
