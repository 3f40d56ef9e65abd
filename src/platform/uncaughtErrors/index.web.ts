import type { HandleUncaughtErrors } from "./types";

/**
 * Browsers log such errors themselves and go on. React Native's own handler must stay: it throws them again, which
 * tells the bundler that a part of the app is still to be fetched.
 */
export const handleUncaughtErrors: HandleUncaughtErrors = () => undefined;
