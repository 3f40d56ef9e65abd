export interface NotificationAction {
  id: string;
  title: string;
  /** Pressing it brings the app to the foreground. */
  launchesApp?: boolean;
  /** The app gets it back when the user presses the action. */
  data?: Record<string, string>;
}

/** A kind of notification that the user can silence in the phone's settings. */
export interface NotificationChannel {
  id: string;
  name: string;
  /** Its notifications make no sound, and don't pop up on the screen. */
  isQuiet?: boolean;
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
  channel: NotificationChannel;
  categoryId?: string;
  actions?: NotificationAction[];
  /** Address of a picture, shown large. The phone fetches it, for up to 10 s, before it shows the notification. */
  picture?: string;
  /** Replaces the notification with the same id without alerting again. */
  isQuiet?: boolean;
  /**
   * Lets the app go on using these while another app is in front. The notification stays until it is cancelled. There
   * can be only one such notification, and only for what the app has permission to use.
   */
  keepsGoing?: readonly ("sound" | "microphone" | "camera")[];
  showChronometer?: boolean;
  /** Removed by the system after this time, in milliseconds. */
  timeoutAfter?: number;
  /** Opens this root component over the lock screen. */
  fullScreenComponent?: string;
  /** A press leads back to the window of a full-screen call, in place of the app's own. */
  opensCall?: boolean;
}

/** A notification as the phone reports it, whether the app or the phone itself has shown it. */
export interface KnownNotification extends Omit<LocalNotification, "channel"> {
  channelId?: string;
}

export interface NotificationEvent {
  type: "delivered" | "pressed" | "action" | "dismissed";
  notification: KnownNotification;
  /** "default" for a press on the notification itself. */
  actionId?: string;
}

/** A notification that the phone still shows. */
export interface ShownNotification {
  id: string;
  notification: KnownNotification;
  /** Milliseconds since the epoch, by the phone's clock. */
  since: number;
}

export interface LocalNotifications {
  /**
   * Needed only for push messages that the phone shows by itself: `display` creates the channel of its notification.
   */
  createChannel(channel: NotificationChannel): Promise<void>;
  /** Adds categories, and replaces those with the same id. */
  setCategories(categories: NotificationCategory[]): Promise<void>;
  display(notification: LocalNotification): Promise<string>;
  /** Whether the phone still shows it: nobody has pressed it, and nothing has taken it back. */
  isShown(id: string): Promise<boolean>;
  /** What an iPhone still shows, push messages included: it shows those by itself. Empty on other phones. */
  shownByPhone(): Promise<ShownNotification[]>;
  cancel(id: string): Promise<void>;
  cancelAll(): Promise<void>;
  /** Whether a notification can open a component over the lock screen, which newer phones let their user decide. */
  canFillScreen(): Promise<boolean>;
  /** The notification whose press started the app; null when asked again. */
  getInitial(): Promise<NotificationEvent | null>;
  onForegroundEvent(listener: (event: NotificationEvent) => void): () => void;
  setBackgroundEventHandler(handler: (event: NotificationEvent) => Promise<void>): void;
}
