export interface SplashScreen {
  /** Keeps the splash picture until hide is called; called while the app is loaded. */
  keep(): void;
  hide(): Promise<void>;
}
