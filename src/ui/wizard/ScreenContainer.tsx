import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { colors, useTheme } from "@/theme";
import { HeaderWithBack } from "../header/HeaderWithBack";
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
      <View style={styles.header}>
        <HeaderWithBack
          title={headerTitle}
          centered
          noShadow
          bgColor="transparent"
          backSVG
          color={textColor}
          goBack={{ action: headerBack }}
        />
      </View>
      <ScrollView style={styles.page} contentContainerStyle={styles.body} keyboardShouldPersistTaps="handled">
        <TextTheme textColor={textColor}>{children}</TextTheme>
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { minHeight: 84, justifyContent: "center" },
  body: { padding: 15, paddingTop: 0 },
});
