import { StyleSheet, View } from "react-native";
import { colors, fontSizes, Text } from "@/theme";

const hours = Array.from({ length: 24 }, (_, hour) => hour);
/** The width of two digits, in px. */
const NUMBER_WIDTH = 18;

/** The hours below the track: a tick for each, and its number where there is room. */
export function Rulers({ width }: { width: number }) {
  const step = [1, 2, 3, 6].find((count) => (count * width) / 24 >= NUMBER_WIDTH) ?? 12;
  return (
    <View aria-hidden style={[styles.ruler, { width }]}>
      {hours.map((hour) => (
        <View key={hour} style={styles.hour}>
          <View style={[styles.tick, hour < 23 && styles.line]} />
          {hour > 0 && hour % step === 0 && <Text style={styles.number}>{hour}</Text>}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  ruler: { flexDirection: "row", height: 30 },
  hour: { flex: 1 },
  tick: { height: 10 },
  line: { borderRightWidth: 1, borderRightColor: colors.black },
  number: {
    position: "absolute",
    top: 12,
    left: -10,
    width: 20,
    textAlign: "center",
    fontSize: fontSizes.tiny,
    color: colors.black,
  },
});
