import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Pressable } from "@/platform/press";
import { fontSizes, space, Text, useTheme } from "@/theme";
import type { SelectOption } from "./SelectBox";

interface SelectRenderProps<Type> {
  title: string;
  type: Type;
  /** Opens the list of choices. */
  addMore: (type: Type, title: string) => void;
}

interface SimpleSelectRenderProps<Id, Type> extends SelectRenderProps<Type> {
  /** The chosen option, or an empty record. */
  selection: SelectOption<Id> | Record<string, never>;
  placeHolder?: string;
  /** Stands before the choice, and opens the list, too. */
  icon?: ReactNode;
}

/** The field that shows a single choice and opens its list. */
export function SimpleSelectRender<Id, Type>({
  title,
  type,
  addMore,
  selection,
  placeHolder,
  icon,
}: SimpleSelectRenderProps<Id, Type>) {
  const { theme } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityHint={title}
      onPress={() => addMore(type, title)}
      style={styles.field}
    >
      {icon}
      <Text style={[styles.choice, { color: theme.onBody }]}>
        {"item" in selection ? ` > ${selection.item}` : placeHolder}
      </Text>
    </Pressable>
  );
}

interface MultiSelectRenderProps<Id extends string | number, Type> extends SelectRenderProps<Type> {
  /** The records to choose from, by id. */
  options: Readonly<Partial<Record<Id, { name?: string }>>>;
  selection: readonly Id[];
  textColor?: string;
}

/** The chips of a multiple choice, and one that opens its list. */
export function MultiSelectRender<Id extends string | number, Type>({
  title,
  type,
  addMore,
  options,
  selection,
  textColor,
}: MultiSelectRenderProps<Id, Type>) {
  const { theme } = useTheme();
  const color = textColor ?? theme.onBody;
  return (
    <View style={styles.chips}>
      {selection.map((id) => (
        <View key={id} style={[styles.chip, { borderColor: color }]}>
          <Text style={{ color }}>{options[id]?.name}</Text>
        </View>
      ))}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={title}
        hitSlop={8}
        onPress={() => addMore(type, title)}
        style={[styles.chip, styles.add, { borderColor: color }]}
      >
        <Text style={[styles.plus, { color }]}>+</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { minHeight: 44, flexDirection: "row", alignItems: "center", gap: space.s },
  choice: { flexShrink: 1, fontSize: fontSizes.label },
  chips: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: space.s },
  chip: {
    height: 30,
    borderWidth: 1,
    borderRadius: 15,
    paddingHorizontal: space.m,
    alignItems: "center",
    justifyContent: "center",
  },
  add: { width: 30, paddingHorizontal: 0 },
  plus: { fontSize: fontSizes.large, lineHeight: 28 },
});
