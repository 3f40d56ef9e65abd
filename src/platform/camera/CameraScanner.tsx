import { CameraView } from "expo-camera";
import { useRef } from "react";
import { StyleSheet } from "react-native";
import type { CodeScannerProps } from "./types";
import { useCameraPermission } from "./useCameraPermission";

/** Reads with the device's own camera. */
export function CameraScanner({ onRead, onRefused }: CodeScannerProps) {
  const isAllowed = useCameraPermission(onRefused);
  const isRead = useRef(false);
  if (!isAllowed) return null;
  return (
    <CameraView
      style={StyleSheet.absoluteFill}
      barcodeScannerSettings={{ barcodeTypes: ["qr"] }}
      onBarcodeScanned={({ data }) => {
        // The camera reports the code again with every picture that shows it.
        if (isRead.current) return;
        isRead.current = true;
        onRead(data);
      }}
    />
  );
}
