import type { ReactNode } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { space } from "@/theme";

interface CallFrameProps {
  /** Who rings, or the call itself: it has all the room that the controls leave. */
  children: ReactNode;
  controls: ReactNode;
}

/** Whether the phone is held sideways. A call over the lock screen may be answered in any position. */
export function useIsLandscape(): boolean {
  const { width, height } = useWindowDimensions();
  return width > height;
}

/** On a phone held sideways, the controls stand beside the visitor: above them there would be no room for the face. */
export function CallFrame({ children, controls }: CallFrameProps) {
  const isLandscape = useIsLandscape();
  return (
    <View style={[styles.page, isLandscape && styles.landscape]}>
      <View style={styles.visitor}>{children}</View>
      <View style={[styles.controls, isLandscape && styles.beside]}>{controls}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  landscape: { flexDirection: "row" },
  visitor: { flex: 1 },
  controls: { paddingTop: space.l, paddingBottom: space.xl, paddingHorizontal: space.m, gap: space.l },
  beside: { width: 340, justifyContent: "center" },
});
