import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { links } from "@/platform/links";
import { Pressable } from "@/platform/press";
import { fontSizes, space, Text, useTheme } from "@/theme";
import { Button, dialogTitle, H1, H3, ModalContainer, P } from "@/ui";
import { RImage } from "./RImage";

interface RatingsProps {
  close?: () => void;
}

/** From the worst mark to the best. */
const emojis = ["😡", "😐", "🤩"];
const BEST_MARK = 2;

/** Asks how the user likes the app: the best mark leads to the store, the others to a form. */
export function Ratings({ close }: RatingsProps) {
  const [rating, setRating] = useState<number>();
  const [isGreat, setGreat] = useState(false);
  const { t } = useTranslation();

  const validate = () => {
    if (rating === BEST_MARK) return setGreat(true);
    links.openBrowser(t("rating:RATINGS_FORM_URL"));
    close?.();
  };

  return (
    <ModalContainer>
      {isGreat ? (
        <ThanksPage rating={rating} close={close} />
      ) : (
        <View style={styles.page}>
          <H1 centered {...dialogTitle}>
            {t("rating:RATING_QUESTION")}
          </H1>
          <P centered>{t("rating:RATING_QUESTION")}</P>
          <View style={styles.marks}>
            {emojis.map((emoji, mark) => (
              <Mark
                key={emoji}
                emoji={emoji}
                label={t(`rating:RATING_${mark}`)}
                isChosen={mark === rating}
                onPress={() => setRating(mark)}
              />
            ))}
          </View>
          <Button title={t("VALIDATE")} disabled={rating === undefined} onPress={validate} />
          <Button altStyle noBorder title={t("rating:ANSWER_LATER")} onPress={close} />
        </View>
      )}
    </ModalContainer>
  );
}

interface MarkProps {
  emoji: string;
  label: string;
  isChosen: boolean;
  onPress: () => void;
}

function Mark({ emoji, label, isChosen, onPress }: MarkProps) {
  const { theme } = useTheme();
  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.mark, isChosen && { backgroundColor: theme.primary_1_lighter }]}
    >
      <Text style={styles.emoji}>{emoji}</Text>
      <P centered>{label}</P>
    </Pressable>
  );
}

function ThanksPage({ rating, close }: RatingsProps & { rating?: number }) {
  const { t } = useTranslation();
  const openStore = () => {
    links.openStorePage();
    close?.();
  };
  return (
    <View style={styles.page}>
      <View style={styles.picture}>
        <RImage rating={rating} isGreat />
      </View>
      <H1 centered {...dialogTitle}>
        {t("rating:GREAT")}
      </H1>
      <H3 centered>{t("rating:HELP_US")}</H3>
      <Button altStyle justWidth title={t("rating:GO_STORE")} onPress={openStore} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.l },
  marks: { flexDirection: "row", gap: space.s },
  mark: { flex: 1, alignItems: "center", borderRadius: 16, paddingVertical: space.m },
  emoji: { fontSize: fontSizes.display, lineHeight: 52 },
  picture: { height: 100 },
});
