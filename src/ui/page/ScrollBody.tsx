import { LinearGradient } from "expo-linear-gradient";
import { useRef, useState } from "react";
import { ScrollView, type ScrollViewProps, StyleSheet, View } from "react-native";

/** Less than this, in px, is no text that waits below. */
const SLACK = 8;

/** The part of a page that scrolls above its buttons. While it goes on below them, it lies in their shadow. */
export function ScrollBody(props: Pick<ScrollViewProps, "contentContainerStyle" | "children">) {
  const sizes = useRef({ room: 0, content: 0, offset: 0 });
  const [goesOn, setGoesOn] = useState(false);
  const follow = (change: Partial<typeof sizes.current>) => {
    const { room, content, offset } = Object.assign(sizes.current, change);
    setGoesOn(room > 0 && content - room - offset > SLACK);
  };
  return (
    <View style={styles.body}>
      <ScrollView
        {...props}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onLayout={({ nativeEvent }) => follow({ room: nativeEvent.layout.height })}
        onContentSizeChange={(_, content) => follow({ content })}
        onScroll={({ nativeEvent }) => follow({ offset: nativeEvent.contentOffset.y })}
      />
      {goesOn && <LinearGradient colors={shadow} style={styles.shadow} pointerEvents="none" />}
    </View>
  );
}

const shadow = ["#00000000", "#00000030"] as const;

const styles = StyleSheet.create({
  body: { flexGrow: 1, flexShrink: 1 },
  shadow: { position: "absolute", left: 0, right: 0, bottom: 0, height: 12 },
});
