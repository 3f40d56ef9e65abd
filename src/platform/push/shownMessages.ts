import notifee, { type Event, EventType } from "react-native-notify-kit";
import { dataTexts } from "./dataTexts";
import type { PushMessage } from "./types";

const listeners = new Set<(event: Event) => void>();

/**
 * While a question or the phone's own controls lie over the app, it is still the app that shows messages. The library
 * then takes it for being in the background, where it has one listener only.
 */
export function tellWhileCovered(event: Event) {
  for (const listener of listeners) listener(event);
}

/**
 * iPhones hand a message that has something to show to the library for notifications, also while the app is in front:
 * then it is the app that shows it.
 */
export function onShownMessage(listener: (message: PushMessage) => void): () => void {
  const hear = ({ type, detail: { notification } }: Event) => {
    if (type !== EventType.DELIVERED || !notification?.remote) return;
    const { title, body, data = {}, ios } = notification;
    listener({ data: dataTexts({ ...data, notifee_options: { ios } }), notification: { title, body } });
  };
  const stop = notifee.onForegroundEvent(hear);
  listeners.add(hear);
  return () => {
    stop();
    listeners.delete(hear);
  };
}
