import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { colors } from "@/theme";
import { Page, PageHeader } from "@/ui";

interface DayPageProps {
  title?: string;
  children: ReactNode;
}

/** A white page about one day, as wide as the phone is. */
export const DayPage = ({ title, children }: DayPageProps) => (
  <Page isWide style={styles.page}>
    <PageHeader style={styles.header} title={title} bgColor={colors.white} color={colors.black} />
    {children}
  </Page>
);

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  header: { minHeight: 64 },
});
