import { BarcodeDetector } from "qr/decode.js";
import { phoneBridge } from "../web/phoneBridge";
import { CameraScanner } from "./CameraScanner";
import { SimulatedScanner } from "./SimulatedScanner.web";
import type { CodeScannerView } from "./types";

// Where a browser has no barcode detector, the camera's package would fetch one from a public address.
Object.assign(globalThis, { BarcodeDetector: Reflect.get(globalThis, "BarcodeDetector") ?? BarcodeDetector });

export const CodeScanner: CodeScannerView = phoneBridge.state() ? SimulatedScanner : CameraScanner;
