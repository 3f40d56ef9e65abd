/** Carries out what opens another account, or leaves the one in use, and has the app start anew wherever else it is open. */
export type ChangeAccount = <T>(change: () => Promise<T>) => Promise<T>;
