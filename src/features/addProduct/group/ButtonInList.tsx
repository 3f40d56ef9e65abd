/*
 * Draws a pressable row with a title, an optional subtitle and an icon at the right end. It keeps
 * no state; a press goes straight to the caller's callback.
 */
import { StyleSheet, View } from "react-native";
import { Pressable } from "@/platform/press";
import { fontSizes, space, Text, useTheme } from "@/theme";
import { MaterialIcon, type MaterialIconName } from "./MaterialIcon";

interface ButtonInListProps {
  title: string;
  /**
   * An empty subtitle is left out like a missing one; the conversion to a boolean keeps the bare
   * string from being rendered outside a Text.
   */
  subtitle?: string;
  icon?: MaterialIconName;
  color?: string;
  /**
   * Without it the row still dims when pressed, but nothing else happens.
   */
  callback?: () => void;
}

/** A button in the shape of a list's row. */
export function ButtonInList({ title, subtitle, icon = "add", color, callback }: ButtonInListProps) {
  const { theme } = useTheme();
  // One colour serves the title, the subtitle and the icon, so they can't drift apart.
  const textColor = color ?? theme.body_color_text;
  return (
    <Pressable
      role="button"
      onPress={callback}
      style={({ pressed }) => [
        styles.row,
        { backgroundColor: theme.primary_1_lighter },
        pressed && styles.pressed,
      ]}
    >
      <View style={styles.texts}>
        <Text style={[styles.title, { color: textColor }]}>{title}</Text>
        {!!subtitle && <Text style={{ color: textColor }}>{subtitle}</Text>}
      </View>
      <View style={styles.icon}>
        <MaterialIcon name={icon} size={20} color={textColor} />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 56, flexDirection: "row", alignItems: "center", padding: space.l, borderRadius: 16 },
  pressed: { opacity: 0.6 },
  texts: { flex: 1 },
  title: { fontSize: fontSizes.label, fontWeight: "600" },
  icon: { width: 30, alignItems: "flex-end" },
});
