import { type ColorValue, Image, type ImageProps, StyleSheet, View, type ViewProps } from "react-native";
import { Band } from "../page/Band";

interface StyledHeaderViewProps extends ViewProps {
  bgColor?: ColorValue;
  /** Without a height, the row fills its parent, up to 64 px. */
  height?: number;
}

/** The row of a header. */
export function StyledHeaderView({ bgColor = "green", height, style, ...props }: StyledHeaderViewProps) {
  const size = height === undefined ? styles.filling : { height };
  return (
    <Band style={[size, { backgroundColor: bgColor }]}>
      <View {...props} style={[styles.row, style]} />
    </Band>
  );
}

export function StyledMenuBurger({ style, ...props }: ImageProps) {
  return <Image resizeMode="contain" {...props} style={[styles.burger, style]} />;
}

/** Takes the free width of a header. */
export function StyledTitle({ style, ...props }: ViewProps) {
  return <View {...props} style={[styles.title, style]} />;
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: "row", alignItems: "center" },
  filling: { flex: 1, maxHeight: 64 },
  burger: { width: 90, height: 64 },
  title: { flexGrow: 1, flexShrink: 1, alignItems: "flex-start" },
});
