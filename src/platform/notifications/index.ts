import notifee, {
  AndroidCategory,
  AndroidForegroundServiceType,
  AndroidImportance,
  AndroidNotificationSetting,
  AndroidStyle,
  AndroidVisibility,
  type Event,
  EventType,
  type Notification,
} from "react-native-notify-kit";
import { permissions } from "../permissions";
import { phoneOS } from "../phoneOS";
import { dataTexts } from "../push/dataTexts";
import { tellBackgroundEvent } from "../push/shownMessages";
import type {
  KnownNotification,
  LocalNotification,
  LocalNotifications,
  NotificationCategory,
  NotificationChannel,
  NotificationEvent,
} from "./types";

const MAIN_ACTIVITY = "com.marix.kyvo.MainActivity";
const CALL_ACTIVITY = "com.marix.kyvo.CustomActivity";

/** The library is silent unless a sound is named: on the channel since Android 8, on the notification before. */
const PHONE_SOUND = "default";

const eventTypes: Partial<Record<EventType, NotificationEvent["type"]>> = {
  [EventType.DELIVERED]: "delivered",
  [EventType.PRESS]: "pressed",
  [EventType.ACTION_PRESS]: "action",
  [EventType.DISMISSED]: "dismissed",
};

const serviceTypes = {
  sound: AndroidForegroundServiceType.FOREGROUND_SERVICE_TYPE_MEDIA_PLAYBACK,
  microphone: AndroidForegroundServiceType.FOREGROUND_SERVICE_TYPE_MICROPHONE,
  camera: AndroidForegroundServiceType.FOREGROUND_SERVICE_TYPE_CAMERA,
};

/** The notification that keeps the app running in the background. Its service runs until `endTask` is called. */
let ongoingId: string | undefined;
let endTask = () => {};

const categories = new Map<string, NotificationCategory>();

/** The library refuses fields that are present but undefined. */
function withoutEmpty<T extends object>(fields: T): T {
  return Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined)) as T;
}

/** The picture's name in app.json. */
const ICON = "notification_icon";

/** On an iPhone, a quiet notification shows only in the notification centre, never over the screen. */
const QUIET = {
  interruptionLevel: "passive",
  foregroundPresentationOptions: { alert: false, badge: false, sound: false, banner: false, list: true },
} as const;

/** Android shows no notification without a channel. A channel that exists already stays as it is. */
async function createChannel({ isQuiet, ...channel }: NotificationChannel) {
  await notifee.createChannel({
    ...channel,
    importance: isQuiet ? AndroidImportance.LOW : AndroidImportance.HIGH,
    visibility: AndroidVisibility.PUBLIC,
    ...(!isQuiet && { sound: PHONE_SOUND }),
  });
}

/** The system returns only part of a notification, so the whole of it travels in its own data. */
function toNative({ channel, ...notification }: LocalNotification): Notification {
  const known: KnownNotification = { ...notification, channelId: channel.id };
  const { id, title, body, picture, timeoutAfter, showChronometer, fullScreenComponent } = notification;
  const { isQuiet, keepsGoing, opensCall } = notification;
  return withoutEmpty({
    id,
    title,
    body,
    data: { ...notification.data, notification: JSON.stringify(known) },
    ios: withoutEmpty({
      categoryId: notification.categoryId,
      ...(isQuiet ? QUIET : { sound: PHONE_SOUND }),
    }),
    android: withoutEmpty({
      channelId: channel.id,
      category: AndroidCategory.CALL,
      importance: AndroidImportance.HIGH,
      visibility: AndroidVisibility.PUBLIC,
      sound: PHONE_SOUND,
      smallIcon: ICON,
      showChronometer,
      timeoutAfter,
      onlyAlertOnce: isQuiet,
      ongoing: keepsGoing && true,
      asForegroundService: keepsGoing && true,
      foregroundServiceTypes: keepsGoing?.map((use) => serviceTypes[use]),
      style: picture ? { type: AndroidStyle.BIGPICTURE, picture } : undefined,
      pressAction: { id: "default", launchActivity: opensCall ? CALL_ACTIVITY : MAIN_ACTIVITY },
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

/** A message that the phone has shown by itself lacks our data. On iPhones, its fields are in its `ios` part. */
function fromNative({ id, title, body, data = {}, ios, android }: Notification): KnownNotification {
  const { notification, ...fields } = data;
  if (typeof notification === "string") return { ...(JSON.parse(notification) as KnownNotification), id };
  return {
    id,
    title,
    body,
    data: dataTexts(ios ? { ...fields, notifee_options: { ios } } : fields),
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
  createChannel,
  async setCategories(added) {
    for (const category of added) categories.set(category.id, category);
    // iOS replaces its whole set at each call.
    await notifee.setNotificationCategories(
      [...categories.values()].map(({ id, actions }) => ({
        id,
        actions: actions.map((action) => ({
          id: action.id,
          title: action.title,
          foreground: action.launchesApp ?? false,
        })),
      })),
    );
  },
  async display(notification) {
    await createChannel(notification.channel);
    if (notification.keepsGoing) ongoingId = notification.id;
    return notifee.displayNotification(toNative(notification));
  },
  async isShown(id) {
    const shown = await notifee.getDisplayedNotifications();
    return shown.some((notification) => notification.id === id);
  },
  async shownByPhone() {
    if (phoneOS() !== "ios") return [];
    const shown = await notifee.getDisplayedNotifications();
    return shown.flatMap(({ id, notification, date }) =>
      id ? { id, notification: fromNative(notification), since: Number(date) } : [],
    );
  },
  async cancel(id) {
    if (id === ongoingId) {
      ongoingId = undefined;
      await notifee.stopForegroundService();
      endTask();
    }
    await notifee.cancelNotification(id);
  },
  cancelAll: () => notifee.cancelAllNotifications(),
  async canFillScreen() {
    const { android } = await notifee.getNotificationSettings();
    const isAllowed = android.fullScreenIntent !== AndroidNotificationSetting.DISABLED;
    return isAllowed && permissions.check("notifications");
  },
  async getInitial() {
    const initial = await notifee.getInitialNotification();
    // When Android restarts an app that it had ended, it hands over the old intent, though nobody has pressed anything.
    if (!initial?.pressAction) return null;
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
    notifee.registerForegroundService(
      ({ id }) =>
        new Promise((resolve) => {
          // The notification may have been cancelled before its service started.
          if (id === ongoingId) endTask = resolve;
          else resolve();
        }),
    );
    notifee.onBackgroundEvent(async (event) => {
      tellBackgroundEvent(event);
      const known = eventOf(event);
      if (known) await handler(known);
    });
  },
};
