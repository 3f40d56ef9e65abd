import type { HandleUncaughtErrors } from "./types";

/**
 * Browsers write such errors down themselves and go on. React Native's own handler must stay there: it throws
 * them again, by which the bundler learns that a part of the app is still to be fetched.
 */
export const handleUncaughtErrors: HandleUncaughtErrors = () => undefined;
