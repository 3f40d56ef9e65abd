import type { ComponentProps, ReactNode } from "react";
import { StyleSheet } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { useTheme } from "@/theme";
import { TextTheme } from "../text/TextTheme";
import { ScreenHeader } from "./ScreenHeader";

interface WizardPageProps extends ComponentProps<typeof ScreenHeader> {
  /** A page that only tells how something ended has none. */
  noHeader?: boolean;
  children: ReactNode;
}

/** One step of an installation: black on white, under the wizards' header. */
export function WizardPage({ noHeader, children, ...header }: WizardPageProps) {
  const { theme } = useTheme();
  return (
    <SafeAreaView style={[styles.page, { backgroundColor: theme.forcedWhite }]}>
      <TextTheme textColor="black">
        {!noHeader && <ScreenHeader {...header} />}
        {children}
      </TextTheme>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
