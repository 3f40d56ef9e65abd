import { useIsFocused } from "@react-navigation/native";
import { type ReactElement, useEffect, useLayoutEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { keepFocusOut } from "@/platform/focus";

/**
 * Once a navigator has been drawn, it sets its first state, over whatever a press has done meanwhile: on a busy phone
 * the page that this had opened was gone. An update from here lets React finish that before any press comes.
 */
function useReadyWhenDrawn() {
  const [, settle] = useState(false);
  useLayoutEffect(() => settle(true), []);
}

/** A stack keeps the pages below the one in front; keyboards must not wander there. */
function StackedPage({ children }: { children: ReactElement }) {
  const page = useRef<View>(null);
  const isInFront = useIsFocused();
  useReadyWhenDrawn();
  useEffect(() => keepFocusOut(page.current, !isInFront), [isInFront]);
  return (
    <View ref={page} style={styles.page}>
      {children}
    </View>
  );
}

/** How the app's stacks hold each of their pages. */
export const screenLayout = ({ children }: { children: ReactElement }) => (
  <StackedPage>{children}</StackedPage>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
