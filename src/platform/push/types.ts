export interface PushMessage {
  messageId?: string;
  data?: Record<string, string>;
  notification?: { title?: string; body?: string };
  /** Milliseconds since the epoch. */
  sentTime?: number;
}

export interface PushMessaging {
  requestPermission(): Promise<boolean>;
  getToken(): Promise<string>;
  /**
   * Makes the token invalid: whoever knows it can't reach this phone any more, and the next token is a new one. Rejects
   * when the push service can't be reached; the token then stays valid.
   */
  deleteToken(): Promise<void>;
  /**
   * Called when the push service has replaced the token. On an iPhone also at each start, when the token may be the
   * same.
   */
  onNewToken(listener: () => void): () => void;
  /** Messages that arrive while the app is in the foreground. */
  onMessage(listener: (message: PushMessage) => void): () => void;
  /** Messages that arrive in the background. Set while the app loads, before the first screen. */
  setBackgroundHandler(handler: (message: PushMessage) => Promise<void>): void;
}
