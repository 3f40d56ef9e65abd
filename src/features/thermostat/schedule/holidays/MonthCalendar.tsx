/*
 * Shows one month as a grid of days that can be pressed and marks the days from `from` to `to` as
 * a band. The shown month is the calendar's own state, turned by the arrows or by a sideways
 * swipe, and doesn't follow the marked period. A press hands the day to `onDay` as text, and the
 * band changes when the parent passes new dates back.
 */
import { addMonths } from "date-fns/addMonths";
import { eachDayOfInterval } from "date-fns/eachDayOfInterval";
import { endOfMonth } from "date-fns/endOfMonth";
import { format } from "date-fns/format";
import { getISODay } from "date-fns/getISODay";
import { isSameDay } from "date-fns/isSameDay";
import { startOfMonth } from "date-fns/startOfMonth";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import { scheduleOnRN } from "react-native-worklets";
import { dateLocale } from "@/i18n/dateLocale";
import { weekdayLetters, weekdayNames } from "@/i18n/weekdays";
import { pictograms } from "@/icons";
import { Pressable } from "@/platform/press";
import { colors, fontSizes, space, Text, useTheme } from "@/theme";
import { cloudNow } from "@/timing";
import { chosen, PressArea } from "@/ui";

interface MonthCalendarProps {
  /** The first and the last of the marked days, as "YYYY-MM-DD". No day is marked unless both are known. */
  from?: string;
  to?: string;
  /**
   * Called for whichever day is pressed, marked or not. Whether the day is acceptable is for the
   * parent to decide.
   */
  onDay: (date: string) => void;
}

/** How far a finger has to swipe, in px, to turn to another month. */
const SWIPE = 40;

/** One month, in which the days of a period form a band. Weeks begin with Monday. */
export function MonthCalendar({ from, to, onDay }: MonthCalendarProps) {
  const { i18n } = useTranslation();
  const { theme } = useTheme();
  // Holds the first day of the shown month. The list of days starts from it, and `addMonths` would
  // shorten a 31st to fit a shorter month, which can't happen to a 1st.
  const [month, setMonth] = useState(() => startOfMonth(cloudNow()));
  const locale = dateLocale(i18n.language);
  const fill = theme.primary_1_medium;
  const days = eachDayOfInterval({ start: month, end: endOfMonth(month) });
  // Letters and names are matched by position. The names serve as keys below, because two weekdays
  // may share a letter.
  const letters = weekdayLetters(i18n.language);

  // Works from the latest month instead of the one last drawn, so two quick turns move two months.
  const turn = (by: number) => setMonth((shown) => addMonths(shown, by));
  // The pan begins after 40 px sideways and fails after 40 px up or down, which leaves short
  // presses to the days and vertical movement to scrolling.
  const swipe = Gesture.Pan()
    .activeOffsetX([-SWIPE, SWIPE])
    .failOffsetY([-SWIPE, SWIPE])
    .onEnd(({ translationX }) => {
      // A swipe to the left shows the next month. The distance was already tested when the pan
      // began, so the sign is enough. `turn` sets React state, so it has to run on the React
      // Native thread and not in the gesture's worklet.
      scheduleOnRN(turn, translationX < 0 ? 1 : -1);
    });
  // The label names the month that the arrow leads to, which tells a screen reader more than a
  // direction would.
  const arrow = (by: number) => (
    <PressArea
      accessibilityLabel={format(addMonths(month, by), "MMMM", { locale })}
      onPress={() => turn(by)}
      style={styles.arrow}
    >
      {by < 0 ? <pictograms.chevronLeft size={24} /> : <pictograms.chevronRight size={24} />}
    </PressArea>
  );
  return (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View style={styles.calendar}>
        <View style={styles.header}>
          {arrow(-1)}
          <Text role="heading" aria-level={2} style={styles.month}>
            {format(month, "MMMM", { locale })}
          </Text>
          {arrow(1)}
        </View>
        <View aria-hidden style={styles.row}>
          {weekdayNames(i18n.language).map((name, at) => (
            <Text key={name} style={[styles.cell, styles.weekday]}>
              {letters[at]}
            </Text>
          ))}
        </View>
        <View style={styles.row}>
          {days.map((day, at) => {
            const date = format(day, "yyyy-MM-dd");
            // Dates written as year, month and day with leading zeros sort as text in the order of
            // time: month "09" comes before "10". Both ends belong to the band.
            const isMarked = from !== undefined && to !== undefined && from <= date && date <= to;
            // A period of a single day gets both styles and is rounded on both sides. The radius
            // of 19 is half the cell's height, which makes each end a half circle.
            const ends = [date === from && styles.first, date === to && styles.last];
            // The first day is pushed right by one cell for each weekday before it. If the month
            // begins on a Thursday, `getISODay` is 4 and the margin (4 - 1) * 100 / 7, about
            // 42.9%. The later days follow by wrapping after seven cells.
            return (
              <Pressable
                key={date}
                role="button"
                {...chosen(isMarked)}
                accessibilityLabel={format(day, "PPPP", { locale })}
                onPress={() => onDay(date)}
                style={[
                  styles.cell,
                  at === 0 && { marginLeft: `${((getISODay(day) - 1) * 100) / 7}%` },
                  isMarked && [{ backgroundColor: fill }, ends],
                ]}
              >
                <Text
                  style={[styles.day, isSameDay(day, cloudNow()) && styles.today, isMarked && styles.marked]}
                >
                  {day.getDate()}
                </Text>
              </Pressable>
            );
          })}
        </View>
      </View>
    </GestureDetector>
  );
}

/**
 * Depending on its length and first weekday, a month fills four to six rows. The fixed height
 * keeps whatever stands below the calendar in place when the month turns.
 */
const styles = StyleSheet.create({
  calendar: {
    height: 350,
    padding: space.s,
    borderWidth: 2,
    borderColor: colors.greyLight,
    borderRadius: 16,
  },
  header: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  arrow: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  month: { fontSize: fontSizes.name, fontWeight: "bold", color: colors.black },
  row: { flexDirection: "row", flexWrap: "wrap", rowGap: space.xs },
  cell: { width: `${100 / 7}%`, height: 38, alignItems: "center", justifyContent: "center" },
  weekday: { height: 24, textAlign: "center", fontSize: fontSizes.text, color: colors.slate },
  first: { borderTopLeftRadius: 19, borderBottomLeftRadius: 19 },
  last: { borderTopRightRadius: 19, borderBottomRightRadius: 19 },
  day: { fontSize: fontSizes.label, color: colors.black },
  today: { fontWeight: "bold", textDecorationLine: "underline" },
  marked: { color: colors.white },
});
