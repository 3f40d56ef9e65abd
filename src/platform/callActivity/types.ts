/**
 * Android shows an incoming call in a window of its own (an activity), which also opens over the lock screen and
 * runs another root component. The app's ordinary window is "MainActivity".
 */
export interface CallActivity {
  isInFront(): boolean;
  /** Closes the window of the call, wherever it is. */
  finish(): void;
  /** Opens the page of the phone's settings that lets calls fill the screen. */
  openSettings(): void;
}
