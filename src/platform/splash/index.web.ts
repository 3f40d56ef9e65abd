import type { SplashScreen } from "./types";

/** A browser shows no picture while the app loads. */
export const splash: SplashScreen = {
  keep: () => undefined,
  hide: async () => undefined,
};
