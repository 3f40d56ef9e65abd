import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { space, useTheme } from "@/theme";
import { P } from "@/ui";

/** What to do about a gate's fault, in words or drawn by the caller. */
export function AdviceBox({ children }: { children: ReactNode }) {
  const { theme } = useTheme();
  const colors = { borderColor: theme.primary_1_medium, backgroundColor: theme.warning_lighter };
  return (
    <View style={[styles.box, colors]}>{typeof children === "string" ? <P>{children}</P> : children}</View>
  );
}

const styles = StyleSheet.create({
  box: { padding: space.l, borderWidth: 1, borderRadius: 16 },
});
