import type { ComponentType, ReactNode } from "react";
import { type ColorValue, StyleSheet, View } from "react-native";
import { Pressable } from "@/platform/press";
import { colors, fontSizes, Text } from "@/theme";
import { CheckBox, type CheckBoxProps } from "./CheckBox";

/** Props that `Answers` gives to the component that draws one answer. */
export interface AnswerRendererProps<Value = unknown, Design = unknown> {
  label: string;
  /** The answer's value. */
  response: Value;
  icon?: ReactNode;
  description?: string | null;
  isSelected: boolean;
  index: number;
  onAnswerSelect: (response: Value, index: number) => void;
  theme?: { textColor?: ColorValue };
  /** The look that the caller of `Answers` chose, for the renderers that know several. */
  design?: Design;
  model?: ComponentType<CheckBoxProps>;
  /** One of several answers that may be chosen together. */
  multiple?: boolean;
}

interface SimpleAnswerProps<Value> extends AnswerRendererProps<Value> {
  marginBottom?: number;
  gap?: number;
}

/** The default look of an answer: a marker, an icon and the texts. */
export function SimpleAnswer<Value>({
  label,
  response,
  icon,
  description,
  isSelected,
  index,
  onAnswerSelect,
  theme,
  model,
  multiple,
  marginBottom = 16,
  gap = 8,
}: SimpleAnswerProps<Value>) {
  const color = theme?.textColor ?? colors.black;
  return (
    <Pressable
      accessibilityRole={multiple ? "checkbox" : "radio"}
      aria-checked={isSelected}
      hitSlop={{ top: marginBottom / 2, bottom: marginBottom / 2 }}
      onPress={() => onAnswerSelect(response, index)}
      style={({ pressed }) => [styles.row, { marginBottom }, pressed && styles.pressed]}
    >
      <CheckBox isSelected={isSelected} model={model} />
      <View style={{ width: 2 * gap }} />
      {icon}
      <View style={styles.texts}>
        <Text style={[styles.text, { color }]}>{label}</Text>
        {description ? <Text style={[styles.text, { color }]}>{description}</Text> : null}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { width: "100%", flexDirection: "row", alignItems: "center" },
  pressed: { opacity: 0.6 },
  texts: { flex: 1 },
  text: { fontSize: fontSizes.label, fontWeight: "400" },
});
