import type { ComponentType } from "react";
import { StyleSheet, View } from "react-native";
import { Pressable } from "@/platform/press";
import { useTheme } from "@/theme";

export interface CheckBoxProps {
  isSelected?: boolean;
  toggleCallback?: () => void;
  /** Draws the marker in place of the ring. */
  model?: ComponentType<CheckBoxProps>;
}

/** The round marker of an answer. */
export function CheckBox(props: CheckBoxProps) {
  const { isSelected = false, toggleCallback, model: Model } = props;
  const { theme } = useTheme();
  if (Model) return <Model {...props} />;

  const marker = (
    <View style={[styles.ring, { borderColor: theme.success_medium }]}>
      <View style={[styles.dot, { backgroundColor: isSelected ? theme.success_medium : "transparent" }]} />
    </View>
  );
  if (!toggleCallback) return marker;
  return (
    <Pressable
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      hitSlop={10}
      onPress={() => toggleCallback()}
    >
      {marker}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  ring: {
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 2,
    alignItems: "center",
    justifyContent: "center",
  },
  dot: { width: 14, height: 14, borderRadius: 7 },
});
