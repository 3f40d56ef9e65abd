import { StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { Pressable } from "@/platform/press";
import { space, useTheme } from "@/theme";

interface RateItemsProps {
  rating?: number;
  starNumber?: number;
  onChange?: (rating: number) => void;
}

const STAR = "M12 2.6l2.9 6.1 6.7.9-4.9 4.6 1.2 6.6-5.9-3.2-5.9 3.2 1.2-6.6L2.4 9.6l6.7-.9z";

/** A row of stars to choose a rating by. */
export function RateItems({ rating = 2, starNumber = 5, onChange }: RateItemsProps) {
  const { theme } = useTheme();
  const color = theme.primary_1_medium;
  return (
    <View style={styles.row}>
      {Array.from({ length: starNumber }, (_, at) => at + 1).map((star) => (
        <Pressable
          key={star}
          role="button"
          aria-label={String(star)}
          hitSlop={6}
          onPress={() => onChange?.(star)}
          style={styles.star}
        >
          <Svg width={32} height={32} viewBox="0 0 24 24">
            <Path d={STAR} fill={star <= rating ? color : "none"} stroke={color} strokeWidth={1.5} />
          </Svg>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "center", gap: space.m },
  star: { width: 32, height: 32 },
});
