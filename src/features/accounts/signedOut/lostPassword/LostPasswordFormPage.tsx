import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { Navigation } from "@/shell/navigation/routes";
import { fontSizes, space } from "@/theme";
import { buildTestId, H1, P } from "@/ui";
import { PageBody } from "../page/PageBody";
import { LostPasswordFrame } from "./LostPasswordFrame";

interface LostPasswordFormPageProps {
  navigation: Navigation;
  title: string;
  description: string;
  /** The form and its button. */
  children: ReactNode;
}

export function LostPasswordFormPage({
  navigation,
  title,
  description,
  children,
}: LostPasswordFormPageProps) {
  return (
    <LostPasswordFrame navigation={navigation}>
      <PageBody>
        <View style={styles.content}>
          <H1 testID={buildTestId("activateServerSelection").testID}>{title}</H1>
          <P style={styles.description}>{description}</P>
          {children}
        </View>
      </PageBody>
    </LostPasswordFrame>
  );
}

const styles = StyleSheet.create({
  content: { gap: space.l },
  description: { fontSize: fontSizes.label, lineHeight: 24, marginBottom: space.s },
});
