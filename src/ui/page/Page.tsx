import type { ComponentProps } from "react";
import { StyleSheet, useWindowDimensions } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { PageMargin } from "./Band";
import { READING_WIDTH } from "./readingWidth";
import { StatusGround } from "./StatusGround";

interface PageProps extends ComponentProps<typeof SafeAreaView> {
  /** Uses the whole width, as a video in landscape does. */
  isWide?: boolean;
}

/**
 * The outermost element of every screen. On tablets and in wide windows its content stands in a column that is easy to
 * read.
 */
export function Page({ isWide, style, children, ...props }: PageProps) {
  const { width } = useWindowDimensions();
  const margin = isWide ? 0 : Math.max(0, (width - READING_WIDTH) / 2);
  const ground = StyleSheet.flatten(style)?.backgroundColor;
  const reachesUp = !props.edges || (Array.isArray(props.edges) && props.edges.includes("top"));
  return (
    <SafeAreaView {...props} style={[styles.page, style, { paddingHorizontal: margin }]}>
      {ground && reachesUp && <StatusGround color={ground} />}
      <PageMargin value={margin}>{children}</PageMargin>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
