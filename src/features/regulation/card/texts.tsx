import { StyleSheet, type TextProps } from "react-native";
import { Text } from "@/theme";

interface AtomProps extends TextProps {
  color?: string;
}

/** The names of modes and values. */
export function ModeText({ color = "#777777", style, ...props }: AtomProps) {
  return <Text {...props} style={[styles.mode, { color }, style]} />;
}

/** The end of a boost, and the small label over it. */
export function BoostText({
  color = "#777777",
  isLabel,
  style,
  ...props
}: AtomProps & { isLabel?: boolean }) {
  return <Text {...props} style={[isLabel ? styles.boostLabel : styles.boost, { color }, style]} />;
}

const styles = StyleSheet.create({
  boost: { fontSize: 18, lineHeight: 22 },
  boostLabel: { fontSize: 10, lineHeight: 12, textTransform: "uppercase" },
  mode: { fontSize: 11, lineHeight: 14, textTransform: "uppercase", textAlign: "center" },
});
