export interface ToastOptions {
  /** How long the text stays, in milliseconds. */
  duration?: number;
  position?: "top" | "bottom" | "center";
  backgroundColor?: string;
  textColor?: string;
  onHidden?: () => void;
}

/** Shows a short floating text above every screen; returns a function that hides it early. */
export type ShowToast = (text: string, options?: ToastOptions) => () => void;
