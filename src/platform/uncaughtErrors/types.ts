/** Passes errors that nothing caught to `tell`, and lets the app go on. */
export type HandleUncaughtErrors = (tell: (error: unknown) => void) => void;
