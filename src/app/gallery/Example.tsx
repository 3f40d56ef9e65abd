import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Text } from "@/theme";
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
        {dark ? <TextTheme textColor="white">{children}</TextTheme> : children}
      </View>
    </View>
  );
}

/** What a component told its caller last, for people and browser tests to read. */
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
  example: { marginBottom: 24 },
  caption: { fontSize: 13, color: "#565870", marginBottom: 8 },
  card: { backgroundColor: "white", borderRadius: 16, padding: 16, gap: 12 },
  dark: { backgroundColor: "#23264A" },
  reports: { fontSize: 13, color: "#565870" },
});
