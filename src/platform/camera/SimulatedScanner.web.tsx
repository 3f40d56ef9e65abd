import { decodeQR } from "qr/decode.js";
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { Image, StyleSheet, View } from "react-native";
import { phoneBridge } from "../web/phoneBridge";
import type { CodeScannerProps } from "./types";
import { useCameraPermission } from "./useCameraPermission";

const LONGEST_SIDE = 640;

const pictureInView = () => phoneBridge.state()?.cameraView;

async function readCode(address: string): Promise<string | null> {
  const picture = new window.Image();
  picture.src = address;
  await picture.decode();
  const scale = Math.min(1, LONGEST_SIDE / Math.max(picture.width, picture.height));
  const [width, height] = [Math.round(picture.width * scale), Math.round(picture.height * scale)];
  const canvas = document.createElement("canvas");
  Object.assign(canvas, { width, height });
  const context = canvas.getContext("2d");
  if (!context) return null;
  context.fillStyle = "white";
  context.fillRect(0, 0, width, height);
  context.drawImage(picture, 0, 0, width, height);
  try {
    return decodeQR(context.getImageData(0, 0, width, height));
  } catch {
    // A picture without a code.
    return null;
  }
}

/** Reads the picture that the phone page holds in front of the simulated phone's camera. */
export function SimulatedScanner({ onRead, onRefused }: CodeScannerProps) {
  const isAllowed = useCameraPermission(onRefused);
  const [picture, setPicture] = useState(pictureInView);
  const tell = useEffectEvent(onRead);
  const isRead = useRef(false);

  useEffect(() => phoneBridge.on("state", () => setPicture(pictureInView())), []);
  useEffect(() => {
    if (!isAllowed || !picture || isRead.current) return;
    let isInView = true;
    readCode(picture)
      .catch(() => null)
      .then((text) => {
        if (!isInView || text === null || isRead.current) return;
        isRead.current = true;
        tell(text);
      });
    return () => {
      isInView = false;
    };
  }, [isAllowed, picture]);

  return (
    <View style={styles.camera}>
      {isAllowed && picture && (
        <Image source={{ uri: picture }} resizeMode="contain" style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ camera: { ...StyleSheet.absoluteFill, backgroundColor: "#222" } });
