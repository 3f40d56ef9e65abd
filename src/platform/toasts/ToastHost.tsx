import { useSyncExternalStore } from "react";
import { StyleSheet, Text, View } from "react-native";
import Animated, { FadeIn, FadeOut } from "react-native-reanimated";
import { initialWindowMetrics } from "react-native-safe-area-context";
import { brandConfig } from "@/config/brandConfig";
import { type ShownToast, shownToasts } from "./shownToasts";

const positions = ["top", "center", "bottom"] as const;

/** Draws the toasts above the screens. Touches pass through to what lies below. */
export function ToastHost() {
  const toasts = useSyncExternalStore(shownToasts.subscribe, shownToasts.get);
  return positions.map((position) => (
    <View key={position} style={[styles.layer, styles[position]]}>
      {toasts
        .filter((toast) => (toast.position ?? "bottom") === position)
        .map((toast) => (
          <Toast key={toast.id} {...toast} />
        ))}
    </View>
  ));
}

function Toast({ text, backgroundColor, textColor }: ShownToast) {
  return (
    <Animated.View
      entering={FadeIn.duration(150)}
      exiting={FadeOut.duration(150)}
      role="status"
      accessibilityLiveRegion="polite"
      style={[styles.toast, backgroundColor ? { backgroundColor } : null]}
    >
      <Text allowFontScaling={false} style={[styles.text, textColor ? { color: textColor } : null]}>
        {text.trim()}
      </Text>
    </Animated.View>
  );
}

const EDGE = 20;
const insets = initialWindowMetrics?.insets;

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    pointerEvents: "none",
    alignItems: "center",
    gap: 8,
    paddingHorizontal: 24,
    paddingTop: EDGE + (insets?.top ?? 0),
    paddingBottom: 2 * EDGE + (insets?.bottom ?? 0),
  },
  top: { justifyContent: "flex-start" },
  center: { justifyContent: "center" },
  bottom: { justifyContent: "flex-end" },
  toast: {
    maxWidth: 480,
    paddingHorizontal: 18,
    paddingVertical: 11,
    borderRadius: 22,
    backgroundColor: "#323539",
    boxShadow: "0 3px 12px rgba(0, 0, 0, 0.25)",
  },
  text: {
    fontFamily: brandConfig.fontName,
    color: "#ffffff",
    fontSize: 14,
    lineHeight: 20,
    textAlign: "center",
  },
});
