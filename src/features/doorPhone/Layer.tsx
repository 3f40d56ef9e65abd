import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

/** Lies over the whole page, which waits for an answer. */
export function Layer({ children }: { children: ReactNode }) {
  return (
    <View style={styles.layer} role="alertdialog">
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    gap: 32,
    padding: 24,
    backgroundColor: "#171937F2",
  },
});
