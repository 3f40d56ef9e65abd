import type { SplashScreen } from "./types";

/** `public/index.html` contains the picture, and shows it while the app loads. */
export const splash: SplashScreen = {
  keep: () => undefined,
  hide: async () => document.getElementById("splash")?.remove(),
};
