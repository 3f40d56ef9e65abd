/*
 * Collects the warm ranges of one kind of day and hands them on together with the data of earlier
 * steps. The two fields edit a pending range, which joins the list only when the user adds it. The
 * route's parameters set the title, the place where the ranges are stored and the step that
 * follows, so the same screen can be used twice in a row.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { useStep } from "@/shell/navigation/useStep";
import { space } from "@/theme";
import { Button, GuidePage, WizardPage } from "@/ui";
import { type Day, insertRange, minutesOf } from "../../week/dayRanges";
import { RangeFields } from "./RangeFields";
import { SingleRangeView } from "./SingleRangeView";

const noTimes = { start: "", end: "" };
const MIDNIGHT = "00:00";

/** Asks when the room shall be warm: on working days on one route, at the weekend on the other. */
export function ThermostatWizardScheduleScreen() {
  const { t } = useTranslation("thermostat");
  const { navigation, params, goTo } = useStep<"thermostatWizardSchedule">();
  const { scheduleId = "week", title = "ADD_WEEK_SCHEDULE" } = params;
  const [ranges, setRanges] = useState<Day>([]);
  const [times, setTimes] = useState({ start: "08:00", end: "" });
  /**
   * False after a range was added: both fields then look empty. Once the user chooses one time, the other shows
   * midnight.
   */
  const [areTimesShown, setTimesShown] = useState(true);

  const shown = areTimesShown ? times : noTimes;
  // The start must come before the end, so 22:00 to 06:00 can't be added as one range. The first
  // check also keeps minutesOf from getting the empty texts.
  const canAdd = shown.end !== "" && minutesOf(shown.start) < minutesOf(shown.end);

  // May read times instead of shown: the button is enabled only while both are the same.
  const add = () => {
    setRanges(insertRange(ranges, { ...times, mode: "COMFORT" }));
    setTimes({ start: MIDNIGHT, end: MIDNIGHT });
    setTimesShown(false);
  };
  const goNext = () => {
    // The key is put together from scheduleId, so "weekend" fills weekend_ranges; both names must
    // match the fields of PassDatas. Ranges stored there earlier are replaced.
    const passDatas = { ...params.passDatas, [`${scheduleId}_ranges`]: ranges };
    goTo(params.next ?? "thermostatWizardScheduleDefault", { passDatas });
  };

  return (
    <WizardPage title={t("HEADER_TITLE_HELP")} goBack={navigation.goBack}>
      <GuidePage title={t(title)} buttons={<Button title={t("NEXT")} onPress={goNext} />}>
        <View style={styles.column}>
          {ranges.map((range) => (
            <SingleRangeView
              key={range.start}
              {...range}
              remove={() => setRanges(ranges.filter((other) => other !== range))}
            />
          ))}
          <RangeFields
            times={shown}
            choose={(end, time) => {
              // Keeps the other end even while it is hidden: after an added range, choosing 09:00
              // as the end gives 00:00 to 09:00.
              setTimes({ ...times, [end]: time });
              setTimesShown(true);
            }}
          />
          <Button altStyle title={t("ADD_A_RANGE")} disabled={!canAdd} onPress={add} />
        </View>
      </GuidePage>
    </WizardPage>
  );
}

const styles = StyleSheet.create({ column: { gap: space.l, paddingTop: space.m } });
