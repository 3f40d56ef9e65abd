import { LinearGradient } from "expo-linear-gradient";
import { useRef, useState } from "react";
import { ScrollView, type ScrollViewProps, StyleSheet, View } from "react-native";
import { GestureDetector, type NativeGesture } from "react-native-gesture-handler";

/** If less than this is hidden below, in px, it is only empty space, and no shadow is needed. */
const SLACK = 8;

interface ScrollBodyProps extends Pick<ScrollViewProps, "contentContainerStyle" | "bounces" | "children"> {
  /** Lights the edge up: a black shadow wouldn't show on a dark ground. */
  isOnDark?: boolean;
  /**
   * For a list in a sheet that the same finger can pull: `scroll` is the list's own gesture, `follow` is told its
   * offset.
   */
  pulled?: { scroll: NativeGesture; follow: (offset: number) => void };
}

/** The part of a page that scrolls above its buttons. A shadow at its lower edge shows that there is more. */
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
      // In browsers even a list with nothing to scroll would keep the finger from pulling the sheet.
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
