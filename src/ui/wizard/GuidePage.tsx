import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Illustration, type IllustrationName } from "@/icons";
import { space } from "@/theme";
import { ScrollBody } from "../page/ScrollBody";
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
const GAP = space.xl;
/** The least height of the picture, in px. With less room, it isn't drawn. */
const SMALLEST_PICTURE = 80;

/** What the user reads in one step: a picture, a heading, a text and what to do next. */
export function GuidePage({ picture, step, title, body, centered, children, buttons }: GuidePageProps) {
  const [hasRoom, setHasRoom] = useState(true);
  return (
    <View style={styles.page}>
      <ScrollBody contentContainerStyle={[styles.content, !hasRoom && styles.textsFirst]}>
        {picture && (
          <View
            style={styles.picture}
            onLayout={({ nativeEvent }) => setHasRoom(nativeEvent.layout.height >= SMALLEST_PICTURE + GAP)}
          >
            <View testID="guide-picture" style={styles.drawing}>
              {hasRoom &&
                (typeof picture === "string" ? <Illustration name={picture as IllustrationName} /> : picture)}
            </View>
          </View>
        )}
        <View style={styles.texts}>
          {!!step && <ViewPagerStep style={styles.step}>{step}</ViewPagerStep>}
          {/* Another title is another step, which has to be heard. */}
          {!!title && (
            <H1 key={title} centered={centered}>
              {title}
            </H1>
          )}
          {!!body && <P centered={centered}>{body}</P>}
          {children}
        </View>
      </ScrollBody>
      {buttons && <View style={styles.buttons}>{buttons}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, flexShrink: 1 },
  content: { flexGrow: 1, paddingHorizontal: space.xl, paddingTop: space.s, paddingBottom: space.m },
  // The room that is too small for the picture then lies below the texts.
  textsFirst: { flexDirection: "column-reverse" },
  // The picture asks for no height, and takes what the texts leave.
  picture: { height: 0, flexGrow: 1, maxHeight: PICTURE_HEIGHT + GAP },
  drawing: { ...StyleSheet.absoluteFill, bottom: GAP },
  step: { marginTop: 0, marginBottom: 0 },
  texts: { gap: space.m },
  buttons: { paddingHorizontal: space.xl, paddingTop: space.m, paddingBottom: space.xl, gap: space.m },
});
