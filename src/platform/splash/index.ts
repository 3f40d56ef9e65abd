import * as Splash from "expo-splash-screen";
import type { SplashScreen } from "./types";

export const splash: SplashScreen = {
  keep() {
    // Too late to keep it is no fault: the picture is gone and the app shows.
    Splash.preventAutoHideAsync().catch(() => undefined);
  },
  hide: () => Splash.hideAsync().catch(() => undefined),
};
