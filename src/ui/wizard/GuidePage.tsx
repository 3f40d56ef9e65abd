import type { ReactNode } from "react";
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { Illustration, type IllustrationName } from "@/icons";
import { space } from "@/theme";
import { H1, P, ViewPagerStep } from "../text/textElements";

export interface GuidePageProps {
  /** An illustration by its name, or anything else that is drawn in its place. */
  picture?: IllustrationName | ReactNode;
  /** Above the title: which of a guide's pages this is. */
  step?: string;
  title?: string;
  body?: string;
  centered?: boolean;
  /** Under the text. */
  children?: ReactNode;
  /** At the foot of the page, where the thumb is; a long text scrolls above them. */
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
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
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
      </ScrollView>
      {buttons && <View style={styles.buttons}>{buttons}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, flexShrink: 1 },
  content: { paddingHorizontal: space.xl, paddingTop: space.s, paddingBottom: space.m, gap: space.xl },
  picture: { width: "100%" },
  texts: { gap: space.m },
  buttons: { paddingHorizontal: space.xl, paddingTop: space.m, paddingBottom: space.xl, gap: space.m },
});
