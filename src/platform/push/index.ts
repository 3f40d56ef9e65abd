import {
  AuthorizationStatus,
  getMessaging,
  getToken,
  onMessage,
  type RemoteMessage,
  requestPermission,
  setAutoInitEnabled,
  setBackgroundMessageHandler,
} from "@react-native-firebase/messaging";
import { LOG } from "@/logger";
import { dataTexts } from "./dataTexts";
import type { PushMessage, PushMessaging } from "./types";

function messageOf({ messageId, data = {}, notification, sentTime }: RemoteMessage): PushMessage {
  return {
    messageId,
    data: dataTexts(data),
    notification: notification && { title: notification.title, body: notification.body },
    sentTime,
  };
}

export const push: PushMessaging = {
  async requestPermission() {
    const messaging = getMessaging();
    const status = await requestPermission(messaging);
    const granted = status === AuthorizationStatus.AUTHORIZED || status === AuthorizationStatus.PROVISIONAL;
    if (granted) await setAutoInitEnabled(messaging, true);
    return granted;
  },
  getToken: async () => getToken(getMessaging()),
  onMessage: (listener) => onMessage(getMessaging(), (message) => listener(messageOf(message))),
  setBackgroundHandler(handler) {
    try {
      setBackgroundMessageHandler(getMessaging(), (message) => handler(messageOf(message)));
    } catch (error) {
      // Called while the app is loaded: a build without the push project's settings has to start all the same.
      LOG.extend("ROOT").error("Push messages are not set up in this build", error);
    }
  },
};
