import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { space } from "@/theme";
import { Button, H2 } from "@/ui";
import { RangeFields } from "../../creation/schedule/RangeFields";
import { SingleRangeView } from "../../creation/schedule/SingleRangeView";
import { type Day, type DayRange, insertRange, lengthOf } from "../../week/dayRanges";

interface RangeEditorProps {
  range: DayRange;
  /** Lays the ranges over their day. */
  save: (ranges: Day) => void;
}

/** Gives a range other hours, or adds more of its mode. What is taken off the list stays in the day as it was. */
export function RangeEditor({ range, save }: RangeEditorProps) {
  const { t } = useTranslation();
  const [edited, setEdited] = useState({ ...range, mode: range.mode || "COMFORT" });
  const [ranges, setRanges] = useState<Day>([range]);
  const isPossible = lengthOf(edited) > 0;

  const add = () => {
    const next = insertRange(ranges, edited);
    setRanges(next);
    return next;
  };
  return (
    <View style={styles.editor}>
      <H2>{t("thermostat:gloglo")}</H2>
      {ranges.map((listed) => (
        <SingleRangeView
          key={listed.start}
          {...listed}
          remove={() => setRanges(ranges.filter((other) => other !== listed))}
        />
      ))}
      <RangeFields times={edited} choose={(end, time) => setEdited({ ...edited, [end]: time })} />
      <Button altStyle title={t("thermostat:ADD_A_RANGE")} disabled={!isPossible} onPress={add} />
      <Button title={t("thermostat:SAVE")} disabled={!isPossible} onPress={() => save(add())} />
    </View>
  );
}

const styles = StyleSheet.create({ editor: { gap: space.l } });
