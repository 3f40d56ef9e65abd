import * as Screen from "expo-screen-orientation";
import { Dimensions } from "react-native";
import type { Orientation, ScreenOrientation } from "./types";

const locks = {
  portrait: Screen.OrientationLock.PORTRAIT_UP,
  landscape: Screen.OrientationLock.LANDSCAPE,
};

function current(): Orientation {
  const { width, height } = Dimensions.get("window");
  return width > height ? "landscape" : "portrait";
}

export const orientation: ScreenOrientation = {
  current,
  lock: (wanted) => Screen.lockAsync(locks[wanted]),
  unlock: () => Screen.unlockAsync(),
  subscribe(listener) {
    let last = current();
    const subscription = Dimensions.addEventListener("change", () => {
      if (current() === last) return;
      last = current();
      listener(last);
    });
    return () => subscription.remove();
  },
};
