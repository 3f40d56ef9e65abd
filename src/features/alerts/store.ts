import type { AppStore } from "@/store/types";

let injected: AppStore | undefined;

/** A push message may start the app without any screen: its handlers reach the store only from here. */
export function injectStoreInMyPushNotification(appStore: AppStore) {
  injected = appStore;
}

export function alertsStore(): AppStore {
  if (!injected) throw new Error("A push message was handled before the alerts got the store");
  return injected;
}
