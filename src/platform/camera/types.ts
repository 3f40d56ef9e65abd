import type { ComponentType } from "react";

export interface CodeScannerProps {
  /** Called once, with the text of the first QR code in view. To read another, mount the scanner anew. */
  onRead: (text: string) => void;
  /** The user doesn't let the app use the camera. */
  onRefused?: () => void;
}

/** Shows the camera's picture, which fills its parent. It asks for the permission itself. */
export type CodeScannerView = ComponentType<CodeScannerProps>;
