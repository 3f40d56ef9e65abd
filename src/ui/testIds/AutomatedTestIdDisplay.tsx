import { StyleSheet } from "react-native";
import { colors, Text } from "@/theme";

/** Shows a screen's id to UI automation, in builds made for it. */
export function AutomatedTestIdDisplay({ autoTestId }: { autoTestId: string }) {
  if (!process.env.EXPO_PUBLIC_TEST_AUTOMATION) return null;
  return <Text style={styles.id}>{autoTestId}</Text>;
}

const styles = StyleSheet.create({
  id: { color: colors.black, backgroundColor: "yellow" },
});
