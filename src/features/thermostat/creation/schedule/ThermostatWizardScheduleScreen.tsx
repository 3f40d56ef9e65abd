import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { useStep } from "@/shell/navigation/useStep";
import { type BottomSheetRef, Button, GuidePage, MyBottomSheet, WizardPage } from "@/ui";
import { type Day, insertRange, minutesOf } from "../../week/dayRanges";
import { InputLikeButton } from "./InputLikeButton";
import { SingleRangeView } from "./SingleRangeView";
import { TimeBottomSheet } from "./TimeBottomSheet";

type End = "start" | "end";
const ends: End[] = ["start", "end"];
const labels = { start: "RANGE_FROM", end: "RANGE_TO" };

const noTimes = { start: "", end: "" };
const MIDNIGHT = "00:00";

/** The hours in which the room shall be warm: of a working day on one route, of the weekend on the other. */
export function ThermostatWizardScheduleScreen() {
  const { t } = useTranslation("thermostat");
  const { navigation, params, goTo } = useStep<"thermostatWizardSchedule">();
  const { scheduleId = "week", title = "ADD_WEEK_SCHEDULE" } = params;
  const sheet: BottomSheetRef = useRef(null);
  const [ranges, setRanges] = useState<Day>([]);
  const [times, setTimes] = useState({ start: "08:00", end: "" });
  /** After a range was added both fields are empty; the first time that is chosen counts from midnight. */
  const [isAsking, setAsking] = useState(true);
  const [edited, setEdited] = useState<End>("start");

  const shown = isAsking ? times : noTimes;
  const canAdd = shown.end !== "" && minutesOf(shown.start) < minutesOf(shown.end);

  const edit = (end: End) => {
    setEdited(end);
    sheet.current?.present();
  };
  const choose = (time: string) => {
    setTimes({ ...times, [edited]: time });
    setAsking(true);
    sheet.current?.dismiss();
  };
  const add = () => {
    setRanges(insertRange(ranges, { ...times, mode: "COMFORT" }));
    setTimes({ start: MIDNIGHT, end: MIDNIGHT });
    setAsking(false);
  };
  const goNext = () => {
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
          {ends.map((end) => (
            <InputLikeButton
              key={end}
              placeholder={t(labels[end])}
              value={shown[end]}
              onPress={() => edit(end)}
            />
          ))}
          <Button altStyle title={t("ADD_A_RANGE")} disabled={!canAdd} onPress={add} />
        </View>
      </GuidePage>
      <MyBottomSheet myRef={sheet} enabledGesture={false} title={t(labels[edited])}>
        <TimeBottomSheet
          key={edited}
          time={shown[edited] || MIDNIGHT}
          choose={choose}
          cancel={() => sheet.current?.dismiss()}
        />
      </MyBottomSheet>
    </WizardPage>
  );
}

const styles = StyleSheet.create({ column: { gap: 16, paddingTop: 12 } });
