import { StyleSheet, View } from "react-native";
import { space } from "@/theme";
import { H2 } from "@/ui";
import { SingleRangeView } from "../../creation/schedule/SingleRangeView";
import type { Day } from "../../week/dayRanges";
import { ScheduleDayComponent } from "../ScheduleDayComponent";

interface ScheduleDayViewProps {
  day: Day;
  dayLabel: string;
  dayIndex: number;
  editRange: (rangeIndex: number) => void;
}

/** A day as a bar, and its ranges as a list. */
export function ScheduleDayView({ day, dayLabel, dayIndex, editRange }: ScheduleDayViewProps) {
  return (
    <View style={styles.list}>
      <H2>{dayLabel}</H2>
      <ScheduleDayComponent scheduleDatas={day} dayId={dayIndex} />
      {day.map((range, index) => (
        <SingleRangeView key={range.start} {...range} modify={() => editRange(index)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: space.m } });
