/** What the phone tells the app. The phone page keeps it as JSON in `data-phone` of the app's frame. */
export interface PhoneState {
  foreground: boolean;
  /** What is in front is a call over the whole screen, not the app's own window. */
  showsCall: boolean;
  online: boolean;
  /** Online, but not over Wi-Fi. */
  mobileData: boolean;
  /** The name of the Wi-Fi; empty when the phone hides it. */
  networkName: string;
  /** Address of a picture that is held before the camera. */
  cameraView?: string;
  /** Preferred locales, best first: "fr-BE". */
  languages: string[];
  bluetooth: "on" | "off";
  /** Whether the phone's location is switched on, for all apps. */
  location: boolean;
  androidVersion: number;
  /** Heights of what lies over the app, in px. The keyboard covers the gesture bar. */
  statusBar: number;
  gestureBar: number;
  keyboard: number;
  /** A headset is plugged in, or connected over Bluetooth. */
  headset: boolean;
  /** Whether a call may fill the screen of the locked phone. */
  canFillScreen: boolean;
  /** The notification that started the app. */
  openedBy?: NotificationPress;
}

interface NotificationPress {
  /** The notification as the app gave it. */
  source: unknown;
  /** Missing when nobody has pressed: the phone had ended the app, and starts it again as it was started before. */
  actionId?: string;
}

export type PermissionName =
  "location" | "bluetooth-scan" | "bluetooth-connect" | "notifications" | "camera" | "microphone";

type PermissionDecision = "granted" | "denied" | "never-ask-again";

/** Another app, or a page of the phone's settings, that the app opens. */
export type OutsidePage =
  | "browser"
  | "dialer"
  | "mail"
  | "store"
  | "app-settings"
  | "bluetooth-settings"
  | "wifi-settings"
  | "location-settings"
  | "full-screen-settings";

interface TrayAction {
  id: string;
  title: string;
  launchesApp?: boolean;
}

export interface TrayNotification {
  id: string;
  title: string;
  body: string;
  picture?: string;
  actions: TrayAction[];
  /** Shows how long it has been there. */
  showChronometer: boolean;
  /** It fills the screen of a locked phone. */
  fullScreen: boolean;
  /** It replaces an earlier notification, and doesn't show over the app again. */
  isQuiet: boolean;
  /** It stays until the app takes it back. */
  isOngoing: boolean;
  /** A press brings a full-screen call back, not the app. */
  opensCall: boolean;
  /** After how many milliseconds it disappears. */
  timeoutAfter?: number;
  /** The notification as the app gave it. Each event about it hands this back. */
  source: unknown;
}

export interface PushMessage {
  messageId: string;
  data?: Record<string, string>;
  notification?: { title?: string; body?: string };
  sentTime: number;
}

type PositionAnswer =
  { latitude: number; longitude: number } | { reason: "refused" | "unavailable" | "too-late" };

/** Questions the app puts to the phone; the phone page answers with what the user decided. */
export interface PhoneQuestions {
  "permission-state": { ask: { permission: PermissionName }; answer: boolean };
  permission: { ask: { permission: PermissionName }; answer: PermissionDecision };
  /** Gives up after `patience`, in milliseconds. */
  position: { ask: { patience: number }; answer: PositionAnswer };
  "notification-shown": { ask: { id: string }; answer: boolean };
  "enable-bluetooth": { ask: Record<string, never>; answer: boolean };
}

export type FromApp =
  | { type: "open"; page: OutsidePage; target?: string }
  | { type: "lock-orientation"; orientation: "portrait" | "landscape" | null }
  | { type: "leave" }
  /** The window of the call has closed. */
  | { type: "call-ended" }
  | { type: "keep-awake"; holder: string; isWanted: boolean }
  | { type: "status-icons"; color: "dark" | "light" }
  | { type: "keyboard"; isWanted: boolean }
  | { type: "notify"; notification: TrayNotification }
  | { type: "cancel-notification"; id: string }
  | { type: "cancel-notifications" }
  | { type: "ask"; number: number; question: keyof PhoneQuestions; detail: unknown };

export type ToApp =
  | { type: "state"; state: PhoneState }
  | { type: "back" }
  | { type: "push"; message: PushMessage }
  | {
      type: "notification-event";
      event: "pressed" | "action" | "dismissed" | "full-screen";
      source: unknown;
      actionId?: string;
      /** Whether the app was in front before the press, which may itself bring it there. */
      wasInFront: boolean;
    }
  | { type: "answer"; number: number; answer: unknown };

/** What the simulator sends over the WebSocket `/_phone`, as JSON texts. */
export type FromSimulator =
  | { type: "push"; message: PushMessage }
  /** Records or boards changed: read them again. */
  | { type: "home" };
