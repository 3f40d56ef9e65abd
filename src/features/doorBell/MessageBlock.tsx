import { StyleSheet, View } from "react-native";
import { fontSizes, space, Text, useTheme } from "@/theme";
import type { NamedHistoryEntry } from "./bellData";
import { buildMessageTime } from "./messageTime";

/** A message that a visitor left. */
export function MessageBlock({ m, n, t }: NamedHistoryEntry) {
  const { theme } = useTheme();
  const backgroundColor = theme.additional_1_lighter;
  return (
    <View style={[styles.block, { backgroundColor }]}>
      <Text style={[styles.message, { color: theme.onBody }]}>{m}</Text>
      <Text style={[styles.time, { color: theme.neutral_dark }]}>{buildMessageTime(t, n)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { padding: space.l, gap: space.xs, borderRadius: 16 },
  message: { fontSize: fontSizes.label, lineHeight: 22, fontWeight: "bold" },
  time: { fontSize: fontSizes.text, lineHeight: 20 },
});
