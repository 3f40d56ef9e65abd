export interface NotificationAction {
  id: string;
  title: string;
  /** Pressing it brings the app to the foreground. */
  launchesApp?: boolean;
  /** Comes back with the press. */
  data?: Record<string, string>;
}

/** What the user can silence by itself in the phone's settings. */
export interface NotificationChannel {
  id: string;
  name: string;
}

export interface NotificationCategory {
  id: string;
  actions: NotificationAction[];
}

export interface LocalNotification {
  id?: string;
  title?: string;
  body?: string;
  data?: Record<string, string>;
  channelId?: string;
  categoryId?: string;
  actions?: NotificationAction[];
  /** Address of a picture, shown large. */
  picture?: string;
  showChronometer?: boolean;
  /** Removed by the system after this time, in milliseconds. */
  timeoutAfter?: number;
  /** Opens this root component over the lock screen. */
  fullScreenComponent?: string;
}

export interface NotificationEvent {
  type: "delivered" | "pressed" | "action" | "dismissed";
  notification: LocalNotification;
  /** "default" for a press on the notification itself. */
  actionId?: string;
}

export interface LocalNotifications {
  createChannel(channel: NotificationChannel): Promise<void>;
  /** Adds categories; one with a known id takes its place. */
  setCategories(categories: NotificationCategory[]): Promise<void>;
  display(notification: LocalNotification): Promise<string>;
  cancel(id: string): Promise<void>;
  cancelAll(): Promise<void>;
  /** The notification whose press started the app, once. */
  getInitial(): Promise<NotificationEvent | null>;
  onForegroundEvent(listener: (event: NotificationEvent) => void): () => void;
  setBackgroundEventHandler(handler: (event: NotificationEvent) => Promise<void>): void;
}
