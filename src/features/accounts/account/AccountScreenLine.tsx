import { StyleSheet } from "react-native";
import type { MultiPurposeLineProps } from "@/ui";
import { AccountScreenLine as PlainAccountScreenLine } from "./older/AccountScreenLine";

export function AccountScreenLine<Id, Value, LongPressData>(
  props: MultiPurposeLineProps<Id, Value, LongPressData>,
) {
  return <PlainAccountScreenLine titleStyle={styles.title} {...props} />;
}

const styles = StyleSheet.create({ title: { fontSize: 16, fontWeight: "600" } });
