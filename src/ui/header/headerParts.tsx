import { type ColorValue, Image, type ImageProps, StyleSheet, View, type ViewProps } from "react-native";

/** The row of a header. */
export function StyledHeaderView({
  bgColor = "green",
  style,
  ...props
}: ViewProps & { bgColor?: ColorValue }) {
  return <View {...props} style={[styles.row, { backgroundColor: bgColor }, style]} />;
}

export function StyledMenuBurger({ style, ...props }: ImageProps) {
  return <Image resizeMode="contain" {...props} style={[styles.burger, style]} />;
}

/** Takes the free width of a header. */
export function StyledTitle({ style, ...props }: ViewProps) {
  return <View {...props} style={[styles.title, style]} />;
}

const styles = StyleSheet.create({
  row: { flex: 1, maxHeight: 64, flexDirection: "row", alignItems: "center" },
  burger: { width: 90, height: 64 },
  title: { flex: 1, alignItems: "flex-start" },
});
