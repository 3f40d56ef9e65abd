/*
 * Lays out one wizard question: a title, the answers below it and a single button that leads on.
 * The button is disabled while isAnswered is false; a question that starts with an answer can
 * leave that out.
 */
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { space } from "@/theme";
import { Button, GuidePage, useOnceDrawn } from "@/ui";

interface QuestionPageProps {
  /**
   * A key of the thermostat's texts, whereas body is shown just as it is passed.
   */
  title: string;
  body?: string;
  isAnswered?: boolean;
  goNext: () => void;
  children: ReactNode;
}

/** One question of the wizard, with its answers one under the other. */
export function QuestionPage({ title, body, isAnswered = true, goNext, children }: QuestionPageProps) {
  const { t } = useTranslation("thermostat");
  return (
    <GuidePage
      title={t(title)}
      body={body}
      buttons={<Button title={t("NEXT")} disabled={!isAnswered} onPress={useOnceDrawn(goNext)} />}
    >
      <View style={styles.answers}>{children}</View>
    </GuidePage>
  );
}

const styles = StyleSheet.create({ answers: { gap: space.m, paddingTop: space.m } });
