import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Pressable } from "@/platform/press";
import { colors, useTheme } from "@/theme";
import { blockColor } from "../modes";
import { DAY_LENGTH, type Day, lengthOf, minutesOf } from "../week/dayRanges";

interface ScheduleDayComponentProps {
  scheduleDatas: Day;
  dayId: number;
  /** For screen readers, before the day's ranges. */
  dayLabel?: string;
  /** Called when the bar is pressed. */
  callback?: (dayId: number) => void;
}

const percentOf = (minutes: number) => `${(100 * minutes) / DAY_LENGTH}%` as const;

/** One day as a bar, each range in its mode's colour. */
export function ScheduleDayComponent({
  scheduleDatas,
  dayId,
  dayLabel,
  callback,
}: ScheduleDayComponentProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const spoken = scheduleDatas.map(({ start, mode }) => `${start} ${t(`statuses:${mode.toLowerCase()}`)}`);
  return (
    <Pressable
      role={callback ? "button" : "img"}
      disabled={!callback}
      accessibilityLabel={[dayLabel, ...spoken].filter(Boolean).join(", ")}
      onPress={() => callback?.(dayId)}
      style={({ pressed }) => [styles.bar, !scheduleDatas.length && styles.empty, pressed && styles.pressed]}
    >
      {scheduleDatas.map((range) => (
        <View
          key={range.start}
          style={[
            styles.cell,
            { left: percentOf(minutesOf(range.start)), width: percentOf(lengthOf(range)) },
          ]}
        >
          <View style={[styles.block, { backgroundColor: blockColor(theme, range.mode) }]} />
        </View>
      ))}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: { height: 30, borderRadius: 15, overflow: "hidden", backgroundColor: colors.white },
  // A white bar would otherwise be invisible on a white page.
  empty: { backgroundColor: colors.greyFaint },
  pressed: { opacity: 0.6 },
  cell: { position: "absolute", height: "100%", paddingHorizontal: 1 },
  block: { flex: 1 },
});
