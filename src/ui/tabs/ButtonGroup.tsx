import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { fontSizes, space, Text, useTheme } from "@/theme";
import { PressArea } from "../press/PressArea";

interface ButtonGroupProps {
  labels: readonly string[];
  selectedIndex: number;
  onSelect: (index: number) => void;
  /** What is chosen here, for screen readers. */
  accessibilityLabel?: string;
  labelStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** A row of buttons of which one is selected. */
export function ButtonGroup({
  labels,
  selectedIndex,
  onSelect,
  accessibilityLabel,
  labelStyle,
  style,
}: ButtonGroupProps) {
  const { theme } = useTheme();
  return (
    <View
      role="radiogroup"
      accessibilityLabel={accessibilityLabel}
      style={[styles.group, { backgroundColor: theme.primary_2_lighter }, style]}
    >
      {labels.map((label, index) => {
        const isSelected = index === selectedIndex;
        return (
          <PressArea
            key={label}
            role="radio"
            aria-checked={isSelected}
            onPress={() => onSelect(index)}
            style={[styles.button, isSelected && { backgroundColor: theme.primary }]}
          >
            <Text
              numberOfLines={1}
              style={[
                styles.label,
                { color: isSelected ? theme.onPrimary : theme.body_color_text },
                labelStyle,
              ]}
            >
              {label}
            </Text>
          </PressArea>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { flexDirection: "row", alignSelf: "stretch", borderRadius: 22, padding: space.xs },
  button: {
    flex: 1,
    minHeight: 36,
    paddingHorizontal: space.xs,
    borderRadius: 18,
    alignItems: "center",
    justifyContent: "center",
  },
  label: { fontSize: fontSizes.text },
});
