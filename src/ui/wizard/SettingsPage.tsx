import type { ComponentProps, ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { space } from "@/theme";
import { WizardPage } from "./WizardPage";

/** Rows under the wizards' header. */
export function SettingsBody({ children }: { children: ReactNode }) {
  return (
    <ScrollView contentContainerStyle={styles.body} keyboardShouldPersistTaps="handled">
      {children}
    </ScrollView>
  );
}

export function SettingsPage({ children, ...page }: ComponentProps<typeof WizardPage>) {
  return (
    <WizardPage {...page}>
      <SettingsBody>{children}</SettingsBody>
    </WizardPage>
  );
}

const styles = StyleSheet.create({
  body: { padding: space.xl, paddingTop: space.s },
});
