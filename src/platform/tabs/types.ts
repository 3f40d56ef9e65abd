/** Runs a change of the account (a sign-in or sign-out), and has the app start anew in all other tabs. */
export type ChangeAccount = <T>(change: () => Promise<T>) => Promise<T>;
