import notifee, { EventType } from "react-native-notify-kit";
import { dataTexts } from "./dataTexts";
import type { PushMessage } from "./types";

/**
 * iPhones hand a message that has something to show to the library for notifications, also while the app is in front:
 * then it is the app that shows it.
 */
export const onShownMessage = (listener: (message: PushMessage) => void): (() => void) =>
  notifee.onForegroundEvent(({ type, detail: { notification } }) => {
    if (type !== EventType.DELIVERED || !notification?.remote) return;
    const { title, body, data = {}, ios } = notification;
    listener({ data: dataTexts({ ...data, notifee_options: { ios } }), notification: { title, body } });
  });
