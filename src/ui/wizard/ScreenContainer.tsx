import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { colors, useTheme } from "@/theme";
import { PageHeader } from "../header/PageHeader";
import { Page } from "../page/Page";
import { TextTheme } from "../text/TextTheme";

interface ScreenContainerProps {
  headerTitle?: string;
  /** Runs in place of going back one screen. */
  headerBack?: () => void;
  /** Black on white instead of white on the dark brand colour. */
  lightStyle?: boolean;
  children?: ReactNode;
}

/** A page with a header over a scrolling body. */
export function ScreenContainer({ headerTitle, headerBack, lightStyle, children }: ScreenContainerProps) {
  const { theme } = useTheme();
  const textColor = lightStyle ? colors.black : colors.white;
  const backgroundColor = lightStyle ? colors.white : theme.primary_2_darker;
  return (
    <Page style={{ backgroundColor }}>
      <PageHeader
        title={headerTitle}
        bgColor="transparent"
        color={textColor}
        goBack={{ action: headerBack }}
      />
      <ScrollView style={styles.page} contentContainerStyle={styles.body} keyboardShouldPersistTaps="handled">
        <TextTheme textColor={textColor}>{children}</TextTheme>
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  body: { padding: 15, paddingTop: 0 },
});
