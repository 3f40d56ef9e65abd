/** Has errors that nothing caught told, and the app go on. */
export type HandleUncaughtErrors = (tell: (error: unknown) => void) => void;
