import { StyleSheet } from "react-native";
import { fontSizes } from "@/theme";
import type { MultiPurposeLineProps } from "@/ui";
import { AccountScreenLine as InnerAccountScreenLine } from "../page/AccountScreenLine";

export function AccountScreenLine<Id, Value, LongPressData>(
  props: MultiPurposeLineProps<Id, Value, LongPressData>,
) {
  return <InnerAccountScreenLine titleStyle={styles.title} {...props} />;
}

const styles = StyleSheet.create({ title: { fontSize: fontSizes.label, fontWeight: "600" } });
