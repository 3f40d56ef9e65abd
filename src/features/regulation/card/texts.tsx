import { StyleSheet, type TextProps } from "react-native";
import { colors, fontSizes, Text } from "@/theme";

interface CardTextProps extends TextProps {
  color?: string;
}

/** The label under a mode's icon or a temperature. */
export function ModeText({ color = colors.grey, style, ...props }: CardTextProps) {
  return <Text {...props} style={[styles.mode, { color }, style]} />;
}

/** The time at which a boost ends; with `isLabel`, the small label above that time. */
export function BoostText({
  color = colors.grey,
  isLabel,
  style,
  ...props
}: CardTextProps & { isLabel?: boolean }) {
  return <Text {...props} style={[isLabel ? styles.boostLabel : styles.boost, { color }, style]} />;
}

const styles = StyleSheet.create({
  boost: { fontSize: fontSizes.name, lineHeight: 22 },
  boostLabel: { fontSize: fontSizes.tiny, lineHeight: 12, textTransform: "uppercase" },
  mode: { fontSize: fontSizes.tiny, lineHeight: 14, textTransform: "uppercase", textAlign: "center" },
});
