import type { AppStore } from "./types";

let injected: AppStore | undefined;

/** The services get the store at start instead of importing it, since the store's middlewares import them. */
export function injectStore(store: AppStore) {
  injected = store;
}

export function appStore(): AppStore {
  if (!injected) throw new Error("The cloud services were used before they got the store");
  return injected;
}

/** What the store holds now, for code outside screens. */
export const appState = () => appStore().getState();
