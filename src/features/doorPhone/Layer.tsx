import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { space } from "@/theme";

const NIGHT_VEIL = "#171937F2";

/** Covers the whole page until the user presses a button on the layer. */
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
    gap: space.xxl,
    padding: space.xl,
    backgroundColor: NIGHT_VEIL,
  },
});
