import type { SplashScreen } from "./types";

/** The page brings the picture along, and shows it while the app is loaded. */
export const splash: SplashScreen = {
  keep: () => undefined,
  hide: async () => document.getElementById("splash")?.remove(),
};
