import type { ReactNode } from "react";
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { Illustration, type IllustrationName } from "@/icons";
import { H1, P, ViewPagerStep } from "../text/textElements";

interface GuidePageProps {
  /** An illustration by its name, or anything else that is drawn in its place. */
  picture?: IllustrationName | ReactNode;
  /** Above the title: which of a guide's pages this is. */
  step?: string;
  title?: string;
  body?: string;
  centered?: boolean;
  /** Under the text. */
  children?: ReactNode;
  /** At the foot of the page, where the thumb is. */
  buttons?: ReactNode;
}

const PICTURE_HEIGHT = 240;
/** On a short screen the picture leaves the buttons their place, as a share of the screen's height. */
const PICTURE_SHARE = 0.28;

/** What the user reads in one step: a picture, a heading, a text and what to do next. */
export function GuidePage({ picture, step, title, body, centered, children, buttons }: GuidePageProps) {
  const { height } = useWindowDimensions();
  const pictureHeight = Math.min(PICTURE_HEIGHT, height * PICTURE_SHARE);
  return (
    <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
      {picture && (
        <View style={[styles.picture, { height: pictureHeight }]}>
          {typeof picture === "string" ? <Illustration name={picture as IllustrationName} /> : picture}
        </View>
      )}
      <View style={styles.texts}>
        {!!step && <ViewPagerStep>{step}</ViewPagerStep>}
        {!!title && <H1 centered={centered}>{title}</H1>}
        {!!body && <P centered={centered}>{body}</P>}
        {children}
      </View>
      {buttons && <View style={styles.buttons}>{buttons}</View>}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    padding: 24,
    paddingTop: 8,
    gap: 24,
  },
  picture: { width: "100%" },
  texts: { gap: 12 },
  buttons: { marginTop: "auto", gap: 12 },
});
