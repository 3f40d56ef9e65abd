import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { space } from "@/theme";
import { ScrollBody } from "@/ui";

/** The scrolling content of a signed-out page. */
export function PageBody({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollBody isOnDark contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}>
      {children}
    </ScrollBody>
  );
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    width: "100%",
    maxWidth: 480,
    alignSelf: "center",
    paddingHorizontal: space.xl,
    paddingTop: space.l,
  },
});
