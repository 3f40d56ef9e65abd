import { Api } from "@/cloud/Api";
import { LOG } from "@/logger";
import { splash } from "@/platform/splash";
import { store } from "@/store/store";
import { installFonts } from "@/ui/fonts/installFonts";

interface ErrorUtils {
  setGlobalHandler(handler: (error: unknown) => void): void;
}

/** Everything that must stand before the first component is registered, in its order. */
splash.keep();
installFonts();
Api.injectStore(store);

// An error that reaches the top is written down, and the app goes on.
const errorUtils = (globalThis as { ErrorUtils?: ErrorUtils }).ErrorUtils;
errorUtils?.setGlobalHandler((error) => LOG.error("Unhandled", error));
