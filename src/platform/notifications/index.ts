import notifee, {
  AndroidCategory,
  AndroidImportance,
  AndroidStyle,
  AndroidVisibility,
  type Event,
  EventType,
  type Notification,
} from "react-native-notify-kit";
import { dataTexts } from "../push/dataTexts";
import type { LocalNotification, LocalNotifications, NotificationCategory, NotificationEvent } from "./types";

const MAIN_ACTIVITY = "com.marix.kyvo.MainActivity";
const CALL_ACTIVITY = "com.marix.kyvo.CustomActivity";

/** Without a name the library makes no sound at all. Since Android 8 the channel's counts, before it the notification's. */
const PHONE_SOUND = "default";

const eventTypes: Partial<Record<EventType, NotificationEvent["type"]>> = {
  [EventType.DELIVERED]: "delivered",
  [EventType.PRESS]: "pressed",
  [EventType.ACTION_PRESS]: "action",
  [EventType.DISMISSED]: "dismissed",
};

const categories = new Map<string, NotificationCategory>();

/** The library takes a field that is present but undefined for a mistake. */
function withoutEmpty<T extends object>(fields: T): T {
  return Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined)) as T;
}

/** The system gives back less than it was given, so the notification travels whole in its own data. */
function toNative(notification: LocalNotification): Notification {
  const { id, title, body, picture, timeoutAfter, showChronometer, fullScreenComponent } = notification;
  return withoutEmpty({
    id,
    title,
    body,
    data: { ...notification.data, notification: JSON.stringify(notification) },
    ios: withoutEmpty({ sound: PHONE_SOUND, categoryId: notification.categoryId }),
    android: withoutEmpty({
      channelId: notification.channelId,
      category: AndroidCategory.CALL,
      importance: AndroidImportance.HIGH,
      visibility: AndroidVisibility.PUBLIC,
      sound: PHONE_SOUND,
      showChronometer,
      timeoutAfter,
      style: picture ? { type: AndroidStyle.BIGPICTURE, picture } : undefined,
      pressAction: { id: "default", launchActivity: MAIN_ACTIVITY },
      actions: notification.actions?.map((action) => ({
        title: action.title,
        pressAction: { id: action.id, ...(action.launchesApp && { launchActivity: MAIN_ACTIVITY }) },
      })),
      fullScreenAction: fullScreenComponent
        ? { id: "fullscreen", launchActivity: CALL_ACTIVITY, mainComponent: fullScreenComponent }
        : undefined,
    }),
  });
}

/** A notification that the server had shown by the system lacks our data. */
function fromNative({ id, title, body, data = {}, ios, android }: Notification): LocalNotification {
  const { notification, ...fields } = data;
  if (typeof notification === "string") return { ...(JSON.parse(notification) as LocalNotification), id };
  return {
    id,
    title,
    body,
    data: dataTexts(fields),
    channelId: android?.channelId,
    categoryId: ios?.categoryId,
  };
}

function eventOf({ type, detail }: Event): NotificationEvent | null {
  const known = eventTypes[type];
  if (!known || !detail.notification) return null;
  return { type: known, notification: fromNative(detail.notification), actionId: detail.pressAction?.id };
}

export const notifications: LocalNotifications = {
  async createChannel(channel) {
    await notifee.createChannel({
      ...channel,
      importance: AndroidImportance.HIGH,
      visibility: AndroidVisibility.PUBLIC,
      sound: PHONE_SOUND,
    });
  },
  async setCategories(added) {
    for (const category of added) categories.set(category.id, category);
    // iOS replaces its whole set at each call.
    await notifee.setNotificationCategories(
      [...categories.values()].map(({ id, actions }) => ({
        id,
        actions: actions.map((action) => ({
          id: action.id,
          title: action.title,
          foreground: action.launchesApp,
        })),
      })),
    );
  },
  display: (notification) => notifee.displayNotification(toNative(notification)),
  cancel: (id) => notifee.cancelNotification(id),
  cancelAll: () => notifee.cancelAllNotifications(),
  async getInitial() {
    const initial = await notifee.getInitialNotification();
    if (!initial) return null;
    const actionId = initial.pressAction.id;
    const type = actionId === "default" ? "pressed" : "action";
    return { type, notification: fromNative(initial.notification), actionId };
  },
  onForegroundEvent: (listener) =>
    notifee.onForegroundEvent((event) => {
      const known = eventOf(event);
      if (known) listener(known);
    }),
  setBackgroundEventHandler(handler) {
    notifee.onBackgroundEvent(async (event) => {
      const known = eventOf(event);
      if (known) await handler(known);
    });
  },
};
