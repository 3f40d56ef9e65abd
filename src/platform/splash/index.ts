import * as Splash from "expo-splash-screen";
import type { SplashScreen } from "./types";

export const splash: SplashScreen = {
  keep() {
    // This fails if the picture has gone already. That is no fault: the app shows.
    Splash.preventAutoHideAsync().catch(() => undefined);
  },
  hide: () => Splash.hideAsync().catch(() => undefined),
};
