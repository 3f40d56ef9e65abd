import type { ReactNode } from "react";
import { type ColorValue, StyleSheet, View } from "react-native";

interface StyledIconWrapperProps {
  /** Diameter in px. */
  size?: number;
  backgroundColor?: ColorValue;
  children?: ReactNode;
}

function disc({ size = 120, backgroundColor = "transparent" }: StyledIconWrapperProps) {
  return { width: size, height: size, borderRadius: size / 2, backgroundColor };
}

/** A disc that centres an icon. */
export function StyledIconWrapperBlockView({ children, ...look }: StyledIconWrapperProps) {
  return <View style={[styles.content, disc(look)]}>{children}</View>;
}

/** The same disc, centred on its parent: nested ones are concentric. */
export function StyledIconWrapperView({ children, ...look }: StyledIconWrapperProps) {
  const { size = 120 } = look;
  return (
    <View
      style={[styles.content, styles.onCentre, disc(look), { marginLeft: -size / 2, marginTop: -size / 2 }]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: "center", justifyContent: "center" },
  onCentre: { position: "absolute", left: "50%", top: "50%" },
});
