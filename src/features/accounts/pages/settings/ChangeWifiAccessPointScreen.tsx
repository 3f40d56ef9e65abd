import { ScrollView, StyleSheet } from "react-native";
import { Text, useTheme } from "@/theme";

export function ChangeWifiAccessPointScreen() {
  const { theme } = useTheme();
  return (
    <ScrollView style={{ backgroundColor: theme["color--bg"] }} contentContainerStyle={styles.content}>
      <Text style={{ color: theme.onBody }}>just to continue migration</Text>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { padding: 15 } });
