import { StyleSheet, View } from "react-native";
import { useTheme } from "@/theme";
import { P } from "@/ui";

/** What to do about a gate's fault. */
export function AdviceBox({ children }: { children: string }) {
  const { theme } = useTheme();
  const colors = { borderColor: theme.primary_1_medium, backgroundColor: theme.warning_lighter };
  return (
    <View style={[styles.box, colors]}>
      <P>{children}</P>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: 16, borderWidth: 1, borderRadius: 16 },
});
