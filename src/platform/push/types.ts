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
   * Makes the token a dead one: who was told it can't reach this phone any more, and the next one is another. Rejects
   * where the push service can't be reached; then the token lives on.
   */
  deleteToken(): Promise<void>;
  /** The push service may replace the token by itself. An iPhone also tells the present one at each start. */
  onNewToken(listener: () => void): () => void;
  /** Messages that arrive while the app is in the foreground. */
  onMessage(listener: (message: PushMessage) => void): () => void;
  /** Messages that arrive in the background. Set while the app is loaded, before the first screen. */
  setBackgroundHandler(handler: (message: PushMessage) => Promise<void>): void;
}
