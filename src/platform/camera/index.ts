import { CameraScanner } from "./CameraScanner";
import type { CodeScannerView } from "./types";

export const CodeScanner: CodeScannerView = CameraScanner;
