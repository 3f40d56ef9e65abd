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
  /** Its notifications make no sound and are found in the shade. */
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
  /** Address of a picture, shown large. The phone shows nothing before it has fetched it, for up to 10 s. */
  picture?: string;
  /** Takes the place of the one with its id without alerting again. */
  isQuiet?: boolean;
  /**
   * Lets the app go on with these while another one is in front, and stays until it is taken back. One at a time, and
   * only with what the app may use.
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

/** What the phone tells of one, be it ours or shown by the phone itself. */
export interface KnownNotification extends Omit<LocalNotification, "channel"> {
  channelId?: string;
}

export interface NotificationEvent {
  type: "delivered" | "pressed" | "action" | "dismissed";
  notification: KnownNotification;
  /** "default" for a press on the notification itself. */
  actionId?: string;
}

/** One that the phone shows, be it by itself. */
export interface ShownNotification {
  id: string;
  notification: KnownNotification;
  /** Milliseconds since the epoch, by the phone's clock. */
  since: number;
}

export interface LocalNotifications {
  /** For what the phone shows by itself: notifications of the app bring their channel along. */
  createChannel(channel: NotificationChannel): Promise<void>;
  /** Adds categories; one with a known id takes its place. */
  setCategories(categories: NotificationCategory[]): Promise<void>;
  display(notification: LocalNotification): Promise<string>;
  /** Whether the phone still shows it: nobody has pressed it, and nothing has taken it back. */
  isShown(id: string): Promise<boolean>;
  /** An iPhone keeps what it shows until somebody takes it back, and shows messages by itself. Nothing on other phones. */
  shownByPhone(): Promise<ShownNotification[]>;
  cancel(id: string): Promise<void>;
  cancelAll(): Promise<void>;
  /** Whether a notification can open a component over the lock screen, which newer phones want to be allowed. */
  canFillScreen(): Promise<boolean>;
  /** The notification whose press started the app, once. */
  getInitial(): Promise<NotificationEvent | null>;
  onForegroundEvent(listener: (event: NotificationEvent) => void): () => void;
  setBackgroundEventHandler(handler: (event: NotificationEvent) => Promise<void>): void;
}
