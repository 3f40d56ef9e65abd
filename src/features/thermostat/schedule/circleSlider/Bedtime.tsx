import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { type SharedValue, useDerivedValue, useSharedValue } from "react-native-reanimated";
import { colors, fontSizes, space, Text } from "@/theme";
import { LiveText } from "../dayEditor/LiveText";
import { CircularSlider } from "./CircularSlider";
import { absoluteDuration, formatDuration, formatDuration2, PI, radToMinutes } from "./clockFace";

const PANEL = "#2A2D47";

const PAGE = "#1C1E33";

const PADDING = 24;
const LARGEST = 352;

interface LabelProps {
  theta: SharedValue<number>;
  label: string;
}

/** A caption, and below it the angle as a clock time. */
function Label({ theta, label }: LabelProps) {
  const time = useDerivedValue(() => formatDuration(radToMinutes(theta.value)));
  return (
    <View style={styles.label}>
      <Text style={styles.caption}>{label}</Text>
      <LiveText text={time} style={styles.time} />
    </View>
  );
}

/** A range of the day on a clock face, its ends and how long it is. */
export function Bedtime() {
  const { width } = useWindowDimensions();
  const start = useSharedValue(0);
  const end = useSharedValue(PI);
  const duration = useDerivedValue(() =>
    formatDuration2(radToMinutes(absoluteDuration(start.value, end.value))),
  );
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Text style={styles.intro}>{"How long is your night?\nDrag its ends around the clock."}</Text>
      <View style={styles.panel}>
        <View style={styles.labels}>
          <Label theta={start} label="BEDTIME" />
          <Label theta={end} label="WAKE UP" />
        </View>
        <CircularSlider
          start={start}
          end={end}
          size={Math.min(width - 4 * PADDING, LARGEST)}
          color={colors.red}
        />
        <LiveText text={duration} style={styles.time} />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: PAGE },
  content: { flexGrow: 1, alignItems: "center", justifyContent: "center", padding: PADDING, gap: space.xl },
  intro: { fontSize: fontSizes.name, lineHeight: 26, textAlign: "center", color: colors.white },
  panel: {
    alignItems: "center",
    gap: space.xl,
    padding: PADDING,
    borderRadius: 16,
    backgroundColor: PANEL,
  },
  labels: { flexDirection: "row", justifyContent: "space-between", alignSelf: "stretch" },
  label: { width: 110, alignItems: "center" },
  caption: { fontSize: fontSizes.small, color: colors.lavender },
  time: { fontSize: fontSizes.large, color: colors.white },
});
