import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { space, useTheme } from "@/theme";
import { Page } from "@/ui";
import { AccountHeader } from "./AccountHeader";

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
    <Page edges={[]} style={{ backgroundColor: baseColors.bgColor }}>
      <AccountHeader title={title} goBack={{ action: goBack }} />
      <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: space.l, paddingBottom: space.xl },
});
