/** Keeps the window in front from dimming and locking, until the answered function lets it. */
export type KeepAwake = (holder: string) => () => void;
