import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { colors, fontSizes, space, Text } from "@/theme";
import { TextTheme } from "@/ui";

interface ExampleProps {
  title: string;
  /** Shows the component on the dark brand colour. */
  dark?: boolean;
  children: ReactNode;
}

/** A component in one or several states, under a caption. */
export function Example({ title, dark, children }: ExampleProps) {
  return (
    <View style={styles.example}>
      <Text style={styles.caption}>{title}</Text>
      <View style={[styles.card, dark && styles.dark]}>
        {dark ? <TextTheme textColor={colors.white}>{children}</TextTheme> : children}
      </View>
    </View>
  );
}

/** Collects what a component reports to its caller. `view` shows it to people and browser tests. */
export function useReports(testID: string) {
  const [reports, setReports] = useState<string[]>([]);
  const report = (...args: unknown[]) => setReports((earlier) => [...earlier, JSON.stringify(args)]);
  const view = (
    <Text testID={testID} style={styles.reports}>
      {reports.join(" ") || "–"}
    </Text>
  );
  return { report, view };
}

export const longTitle = "Donaudampfschifffahrtsgesellschaft: Einstellungen der Hofeinfahrt übernehmen";

const styles = StyleSheet.create({
  example: { marginBottom: space.xl },
  caption: { fontSize: fontSizes.text, color: colors.slate, marginBottom: space.s },
  card: { backgroundColor: colors.white, borderRadius: 16, padding: space.l, gap: space.m },
  dark: { backgroundColor: colors.night },
  reports: { fontSize: fontSizes.text, color: colors.slate },
});
