/**
 * Android shows an incoming call in a window of its own (an activity), which also opens over the lock screen and
 * runs another root component. The app's ordinary window is "MainActivity".
 */
export interface CallActivity {
  isInFront(): boolean;
  /** Hears that the window, which was still there, was opened for another call: Android uses it again. */
  onReopened(listener: () => void): () => void;
  /** Also while no window of the app is in front: Android lets the timers of scripts rest then. */
  wait(milliseconds: number): Promise<void>;
  /** Rings after such a wait, unless the answered function turns it off. */
  alarm(milliseconds: number, ring: () => void): () => void;
  /** Closes the window of the call, wherever it is. */
  finish(): void;
  /** Phones by Xiaomi have rights of their own for a window over the lock screen, and deny them at first. */
  isHeldBack(): boolean;
  /** Opens the page of the phone's settings that lets calls fill the screen: first the one with such rights, if they lack. */
  openSettings(): void;
}
