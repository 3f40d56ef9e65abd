import type { ComponentProps, ReactNode } from "react";
import { StyleSheet } from "react-native";
import { space } from "@/theme";
import { ScrollBody } from "../page/ScrollBody";
import { WizardPage } from "./WizardPage";

/** Rows under the wizards' header. */
export function SettingsBody({ children }: { children: ReactNode }) {
  return <ScrollBody contentContainerStyle={styles.body}>{children}</ScrollBody>;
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
