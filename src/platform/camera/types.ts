import type { ComponentType } from "react";

export interface CodeScannerProps {
  /** The text of the first QR code that is held before the camera, once. To read another, mount it anew. */
  onRead: (text: string) => void;
  /** The user keeps the camera from the app. */
  onRefused?: () => void;
}

/** The camera's picture, as large as the place it is given. It asks for the camera itself. */
export type CodeScannerView = ComponentType<CodeScannerProps>;
