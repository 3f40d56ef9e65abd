/** Runs a change of the account (a sign-in or sign-out), and reloads the app in all other tabs. */
export type ChangeAccount = <T>(change: () => Promise<T>) => Promise<T>;
