import type { ReactNode } from "react";
import { type ColorValue, StyleSheet, View, type ViewProps } from "react-native";
import { colors } from "@/theme";
import { useTextTheme } from "./TextTheme";

interface HRProps extends ViewProps {
  color?: ColorValue;
  vMargin?: number;
}

export function HR({ color, vMargin, style, ...props }: HRProps) {
  const { textColor } = useTextTheme();
  const margins = vMargin ? { marginTop: vMargin, marginBottom: vMargin - 16 } : undefined;
  return (
    <View
      {...props}
      style={[
        { borderBottomWidth: 1, borderBottomColor: color ?? textColor ?? colors.black },
        margins,
        style,
      ]}
    />
  );
}

interface SeparatorProps extends ViewProps {
  height?: number;
}

export function VSeparator({ height = 16, style, ...props }: SeparatorProps) {
  return <View {...props} style={[{ height }, style]} />;
}

/** The space around an illustration. */
export function IllustrationVSeparator({ height = 22, style, ...props }: SeparatorProps) {
  return <View {...props} style={[{ height }, style]} />;
}

interface IconWrapperProps extends ViewProps {
  size?: number;
  children?: ReactNode;
}

export function IconWrapper({ size = 24, style, ...props }: IconWrapperProps) {
  return <View {...props} style={[{ width: size, height: size }, style]} />;
}

/** The white body of a page under a coloured header. */
export function PageBody({ style, ...props }: ViewProps) {
  return <View {...props} style={[styles.pageBody, style]} />;
}

/** Keeps the rounded corners of a `PageBody` white over content that scrolls beneath; it comes first in the body. */
export function OverBody({ style, ...props }: ViewProps) {
  return <View pointerEvents="none" {...props} style={[styles.overBody, style]} />;
}

const styles = StyleSheet.create({
  pageBody: {
    flex: 1,
    backgroundColor: colors.white,
    borderTopLeftRadius: 32,
    borderTopRightRadius: 32,
  },
  overBody: {
    position: "absolute",
    height: 60,
    left: 0,
    right: 0,
    borderTopLeftRadius: 32,
    borderTopRightRadius: 32,
    backgroundColor: "transparent",
    borderWidth: 10,
    borderColor: colors.white,
    borderBottomWidth: 0,
    zIndex: 6,
  },
});
