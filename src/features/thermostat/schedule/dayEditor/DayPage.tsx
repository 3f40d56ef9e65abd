import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "@/theme";
import { HeaderWithBack, Page } from "@/ui";

interface DayPageProps {
  title?: string;
  children: ReactNode;
}

/** A white page about one day, as wide as the phone is. */
export const DayPage = ({ title, children }: DayPageProps) => (
  <Page isWide style={styles.page}>
    <View style={styles.header}>
      <HeaderWithBack title={title} centered backSVG noShadow bgColor={colors.white} color={colors.black} />
    </View>
    {children}
  </Page>
);

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  header: { height: 64, justifyContent: "center" },
});
