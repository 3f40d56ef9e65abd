/**
 * Android shows an incoming call in a window of its own (an activity), which also opens over the lock screen and
 * runs another root component. The app's ordinary window is "MainActivity".
 */
export interface CallActivity {
  isInFront(): boolean;
  /** Calls `listener` when Android reuses the window, still open, for another call. */
  onReopened(listener: () => void): () => void;
  /** Also works while no window of the app is in front, when Android pauses a script's own timers. */
  wait(milliseconds: number): Promise<void>;
  /** Calls `run` after a `wait`, unless the returned function turns the alarm off. */
  alarm(milliseconds: number, run: () => void): () => void;
  /** Closes the window of the call, wherever it is. */
  finish(): void;
  /**
   * Whether the phone still denies windows over the lock screen. Xiaomi's phones have permissions of their own for
   * this.
   */
  isHeldBack(): boolean;
  /** Opens the page of the phone's settings that lets calls fill the screen, or the one for Xiaomi's permissions. */
  openSettings(): void;
}
