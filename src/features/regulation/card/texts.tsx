import { StyleSheet, type TextProps } from "react-native";
import { colors, fontSizes, Text } from "@/theme";

interface AtomProps extends TextProps {
  color?: string;
}

/** The names of modes and values. */
export function ModeText({ color = colors.grey, style, ...props }: AtomProps) {
  return <Text {...props} style={[styles.mode, { color }, style]} />;
}

/** The end of a boost, and the small label over it. */
export function BoostText({
  color = colors.grey,
  isLabel,
  style,
  ...props
}: AtomProps & { isLabel?: boolean }) {
  return <Text {...props} style={[isLabel ? styles.boostLabel : styles.boost, { color }, style]} />;
}

const styles = StyleSheet.create({
  boost: { fontSize: fontSizes.name, lineHeight: 22 },
  boostLabel: { fontSize: fontSizes.tiny, lineHeight: 12, textTransform: "uppercase" },
  mode: { fontSize: fontSizes.tiny, lineHeight: 14, textTransform: "uppercase", textAlign: "center" },
});
