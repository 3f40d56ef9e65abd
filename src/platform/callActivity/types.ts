/**
 * Android shows an incoming call in a window of its own (an activity), which also opens over the lock screen and
 * runs another root component. The app's ordinary window is "MainActivity".
 */
export interface CallActivity {
  /** The class name of the window that is in front. */
  currentName(): Promise<string>;
  /** Closes the window that is in front. */
  finish(): void;
}
