/** Keeps the window in front from dimming and locking until the returned function is called. */
export type KeepAwake = (holder: string) => () => void;
