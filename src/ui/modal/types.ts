import type { ReactNode } from "react";

export type GlobalModalType = "bottom" | "centered" | "default";

export interface GlobalModal {
  setContent: (
    body: ReactNode,
    options?: { type?: GlobalModalType | string },
    onCancel?: () => void,
    backdropStatic?: boolean,
  ) => void;
  open: () => void;
  show: () => void;
  close: () => void;
  hide: () => void;
  toggle: () => void;
  setCancel: (onCancel?: () => void) => void;
  cancel: () => void;
  isVisible: boolean;
}
