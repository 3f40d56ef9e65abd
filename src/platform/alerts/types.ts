export interface AlertButton {
  text: string;
  style?: "default" | "cancel" | "destructive";
  onPress?: () => void;
}

export interface AlertOptions {
  /** The system's back gesture or a press outside may close the alert. */
  cancelable?: boolean;
  onDismiss?: () => void;
}

/** The system's own dialog: a title, a message and up to three buttons ("OK" when none are given). */
export type ShowAlert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: AlertOptions,
) => void;
