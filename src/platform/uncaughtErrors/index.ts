import type { HandleUncaughtErrors } from "./types";

interface ErrorUtils {
  setGlobalHandler(handler: (error: unknown) => void): void;
}

/** Without a handler of the app's own, the system closes the app. */
export const handleUncaughtErrors: HandleUncaughtErrors = (tell) => {
  (globalThis as { ErrorUtils?: ErrorUtils }).ErrorUtils?.setGlobalHandler(tell);
};
