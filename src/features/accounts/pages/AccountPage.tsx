import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useTheme } from "@/theme";
import { AccountHeader } from "../account/inner/AccountHeader";

interface AccountPageProps {
  title: string;
  /** Runs in place of going back one screen. */
  goBack?: () => void;
  children: ReactNode;
}

/** A page with the account's header over scrolling content. */
export function AccountPage({ title, goBack, children }: AccountPageProps) {
  const { baseColors } = useTheme();
  return (
    <View style={[styles.page, { backgroundColor: baseColors.bgColor }]}>
      <AccountHeader title={title} goBack={{ action: goBack }} />
      <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingHorizontal: 16, paddingBottom: 24 },
});
