/*
 * Lets the user choose the first and the last day of a holiday and saves the two together. The
 * stored period is read from the thermostat's statuses in the store, and the user's choices are
 * laid over it without changing it. One of the two boxes has to be pressed first, as it decides
 * which end a press in the calendar sets. Saving is possible once both days are known and at least
 * one differs from the stored period.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Pressable } from "@/platform/press";
import { followSave } from "@/shell/followSave";
import type { RouteOf } from "@/shell/navigation/routes";
import { useAppSelector } from "@/store/hooks";
import { getObjectById } from "@/store/selectors";
import { colors, fontSizes, space, Text, useTheme } from "@/theme";
import { Button, chosen, ScreenContainer, useOnceDrawn } from "@/ui";
import { type HolidayPeriod, readHolidays } from "../../readThermostat";
import { saveHolidays } from "../../saveThermostat";
import { MonthCalendar } from "./MonthCalendar";

/** The first and the last day of a holiday. */
export function ScheduleDates({ route: { params } }: { route: RouteOf<"ThermostatScheduleDate"> }) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { itemId } = params;
  const statuses = useAppSelector((state) => getObjectById(state, itemId)?.statusDictionary);
  const stored = readHolidays(statuses ?? {});
  // Holds just the ends that the user has set, so an end left alone still follows the store.
  const [edited, setEdited] = useState<HolidayPeriod>({});
  // Undefined until a box is pressed, and until then presses in the calendar change nothing.
  const [selected, setSelected] = useState<keyof HolidayPeriod>();
  const { startDate, endDate } = { ...stored, ...edited };
  // Compared with the store, not with the last save: the button goes off again when the store
  // holds the chosen dates.
  const isChanged = startDate !== stored.startDate || endDate !== stored.endDate;

  const choose = (date: string) => {
    // The dates compare as text, and equal ones pass, so a holiday may last one day. With an end
    // on the 20th, pressing the 25th of that month for the start is ignored. If the other end is
    // unknown, any day will do.
    const isPossible =
      selected === "startDate" ? !endDate || date <= endDate : !startDate || date >= startDate;
    if (selected && isPossible) setEdited({ ...edited, [selected]: date });
  };
  // An unknown date shows as "---", which is also what the accessibility label then reads out.
  const box = (name: keyof HolidayPeriod, date = "---") => {
    const isSelected = selected === name;
    const ground = isSelected && { backgroundColor: theme.primary_1_medium };
    return (
      <Pressable
        role="button"
        {...chosen(isSelected)}
        onPress={() => setSelected(name)}
        accessibilityLabel={`${t(name === "startDate" ? "thermostat:RANGE_START" : "thermostat:RANGE_END")} ${date}`}
        style={[styles.box, ground]}
      >
        <Text style={[styles.date, isSelected && styles.selected]}>{date}</Text>
      </Pressable>
    );
  };
  // `useOnceDrawn` is called inside this JSX but is still a hook, so no early return may come
  // before it and no condition around it. Its callback tests both dates again, which also assures
  // TypeScript that they are defined.
  return (
    <ScreenContainer lightStyle headerTitle="sélection dates">
      <MonthCalendar from={startDate} to={endDate} onDay={choose} />
      <View style={styles.boxes}>
        {box("startDate", startDate)}
        {box("endDate", endDate)}
      </View>
      <Button
        title={t("thermostat:SETTINGS_SAVE")}
        disabled={!isChanged || !startDate || !endDate}
        onPress={useOnceDrawn(
          () => startDate && endDate && followSave(itemId, saveHolidays(itemId, { startDate, endDate })),
        )}
      />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  boxes: { flexDirection: "row", gap: space.s, marginTop: 20, marginBottom: 40 },
  box: {
    flex: 1,
    minHeight: 48,
    borderWidth: 1,
    borderColor: colors.greyLight,
    borderRadius: 16,
    alignItems: "center",
    justifyContent: "center",
  },
  date: { fontSize: fontSizes.heading, fontWeight: "bold", color: colors.black },
  selected: { color: colors.white },
});
