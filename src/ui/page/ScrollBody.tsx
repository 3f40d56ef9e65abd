import { LinearGradient } from "expo-linear-gradient";
import { useRef, useState } from "react";
import { ScrollView, type ScrollViewProps, StyleSheet, View } from "react-native";
import { GestureDetector, type NativeGesture } from "react-native-gesture-handler";

/** Less than this, in px, is no text that waits below. */
const SLACK = 8;

interface ScrollBodyProps extends Pick<ScrollViewProps, "contentContainerStyle" | "bounces" | "children"> {
  /** Black casts no shadow on night blue: there the edge is lit. */
  isOnDark?: boolean;
  /** Where a finger on the list also pulls what it stands in: the list's own gesture, and who follows its place. */
  pulled?: { scroll: NativeGesture; follow: (offset: number) => void };
}

/** The part of a page that scrolls above its buttons. While it goes on below them, it lies in their shadow. */
export function ScrollBody({ pulled, isOnDark, ...props }: ScrollBodyProps) {
  const sizes = useRef({ room: 0, content: 0, offset: 0 });
  const [goesOn, setGoesOn] = useState(false);
  const [isLong, setLong] = useState(false);
  const follow = (change: Partial<typeof sizes.current>) => {
    const { room, content, offset } = Object.assign(sizes.current, change);
    setGoesOn(room > 0 && content - room - offset > SLACK);
    setLong(content - room > 1);
    pulled?.follow(offset);
  };
  const list = (
    <ScrollView
      {...props}
      // Browsers would take the finger for a list that has nowhere to go.
      scrollEnabled={!pulled || isLong}
      // Android would stretch the list while it is pulled down with the sheet.
      overScrollMode={pulled ? "never" : "auto"}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      onLayout={({ nativeEvent }) => follow({ room: nativeEvent.layout.height })}
      onContentSizeChange={(_, content) => follow({ content })}
      onScroll={({ nativeEvent }) => follow({ offset: nativeEvent.contentOffset.y })}
    />
  );
  return (
    <View style={styles.body}>
      {pulled ? <GestureDetector gesture={pulled.scroll}>{list}</GestureDetector> : list}
      {goesOn && (
        <LinearGradient colors={isOnDark ? glow : shadow} style={styles.shadow} pointerEvents="none" />
      )}
    </View>
  );
}

const shadow = ["#00000000", "#00000030"] as const;
const glow = ["#ffffff00", "#ffffff40"] as const;

const styles = StyleSheet.create({
  body: { flexGrow: 1, flexShrink: 1 },
  shadow: { position: "absolute", left: 0, right: 0, bottom: 0, height: 12 },
});
