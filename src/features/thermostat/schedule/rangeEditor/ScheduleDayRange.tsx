import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { type BottomSheetRef, Button, H2, MyBottomSheet } from "@/ui";
import { InputLikeButton } from "../../creation/schedule/InputLikeButton";
import { SingleRangeView } from "../../creation/schedule/SingleRangeView";
import { TimeBottomSheet } from "../../creation/schedule/TimeBottomSheet";
import { type DayRange, lengthOf } from "../../week/dayRanges";

const ends = [
  { end: "start", label: "thermostat:RANGE_FROM" },
  { end: "end", label: "thermostat:RANGE_TO" },
] as const;

interface ScheduleDayRangeProps {
  range: DayRange;
  /** Lays the range over its day. */
  updateRange: (range: DayRange) => void;
}

/** Gives a range other hours. */
export function ScheduleDayRange({ range, updateRange }: ScheduleDayRangeProps) {
  const { t } = useTranslation();
  const sheet: BottomSheetRef = useRef(null);
  const [edited, setEdited] = useState(range);
  const [asked, setAsked] = useState<(typeof ends)[number]>(ends[0]);
  const isPossible = lengthOf(edited) > 0;
  const save = () => updateRange({ ...edited, mode: edited.mode || "COMFORT" });
  return (
    <View style={styles.editor}>
      <H2>{t("thermostat:gloglo")}</H2>
      <SingleRangeView {...range} />
      {ends.map((field) => (
        <InputLikeButton
          key={field.end}
          placeholder={t(field.label)}
          value={edited[field.end]}
          onPress={() => {
            setAsked(field);
            sheet.current?.present();
          }}
        />
      ))}
      <Button title={t("thermostat:SAVE")} disabled={!isPossible} onPress={save} />
      <MyBottomSheet myRef={sheet} enabledGesture={false} title={t(asked.label)}>
        <TimeBottomSheet
          key={asked.end}
          time={edited[asked.end] || "00:00"}
          choose={(time) => {
            setEdited({ ...edited, [asked.end]: time });
            sheet.current?.dismiss();
          }}
          cancel={() => sheet.current?.dismiss()}
        />
      </MyBottomSheet>
    </View>
  );
}

const styles = StyleSheet.create({ editor: { gap: 16 } });
