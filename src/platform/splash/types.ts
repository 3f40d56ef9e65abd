export interface SplashScreen {
  /** Keeps the splash picture until `hide` is called. Has to be called while the app loads. */
  keep(): void;
  hide(): Promise<void>;
}
