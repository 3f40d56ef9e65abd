import { StyleSheet, View } from "react-native";
import { Text, useTheme } from "@/theme";
import type { NamedHistoryEntry } from "./bellData";
import { buildMessageTime } from "./messageTime";

/** What a visitor left. */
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
  block: { padding: 16, gap: 4, borderRadius: 16 },
  message: { fontSize: 16, lineHeight: 22, fontWeight: "bold" },
  time: { fontSize: 14, lineHeight: 20 },
});
