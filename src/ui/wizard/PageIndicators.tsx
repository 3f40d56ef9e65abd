import { type ColorValue, StyleSheet, View } from "react-native";
import { space } from "@/theme";

interface PageIndicatorsProps {
  currentPageIndex: number;
  maxPages: number;
  color: ColorValue;
}

/** A dot for each page of a pager, the current one filled. */
export function PageIndicators({ currentPageIndex, maxPages, color }: PageIndicatorsProps) {
  return (
    <View style={styles.row} aria-hidden>
      {Array.from({ length: maxPages }, (_, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a page is known by its place.
          key={index}
          style={[
            styles.dot,
            { borderColor: color },
            index === currentPageIndex && { backgroundColor: color },
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "center", gap: space.s },
  dot: { width: 10, height: 10, borderRadius: 5, borderWidth: 1 },
});
