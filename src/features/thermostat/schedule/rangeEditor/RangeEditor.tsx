import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { pictograms } from "@/icons";
import { space } from "@/theme";
import { Button, H2 } from "@/ui";
import { RangeFields } from "../../creation/schedule/RangeFields";
import { SingleRangeView } from "../../creation/schedule/SingleRangeView";
import { type Day, type DayRange, insertRange, lengthOf, removeRange } from "../../week/dayRanges";

type Change = (day: Day) => Day;

interface RangeEditorProps {
  range: DayRange;
  /** Changes the range's day. Resolves to whether it was saved. */
  save: (change: Change) => Promise<boolean>;
}

/** `listed`: the ranges on the editor's list. `change`: makes the same edits in the stored day. */
interface Draft {
  listed: Day;
  change: Change;
}

/** Changes a range's hours, adds ranges of its mode, and removes ranges. */
export function RangeEditor({ range, save }: RangeEditorProps) {
  const { t } = useTranslation();
  const [edited, setEdited] = useState({ ...range, mode: range.mode || "COMFORT" });
  /**
   * Whether the chosen hours have been added already. Saving mustn't add them again, because the user may have deleted
   * them.
   */
  const [wasListed, setWasListed] = useState(true);
  const [draft, setDraft] = useState<Draft>({ listed: [range], change: (day) => day });
  const [saved, setSaved] = useState<Draft>();
  const isPossible = lengthOf(edited) > 0;

  const add = () => {
    const next: Draft = {
      listed: insertRange(draft.listed, edited),
      change: (day) => insertRange(draft.change(day), edited),
    };
    setDraft(next);
    setWasListed(true);
    return next;
  };
  const remove = (deleted: DayRange) =>
    setDraft({
      listed: draft.listed.filter((other) => other !== deleted),
      change: (day) => removeRange(draft.change(day), deleted),
    });
  const saveAll = async () => {
    const sent = wasListed ? draft : add();
    if (await save(sent.change)) setSaved(sent);
  };
  return (
    <View style={styles.editor}>
      <H2>{t("thermostat:gloglo")}</H2>
      {draft.listed.map((listed) => (
        <SingleRangeView key={listed.start} {...listed} remove={() => remove(listed)} />
      ))}
      <RangeFields
        times={edited}
        choose={(end, time) => {
          // A day that ends at midnight ends at "24:00".
          setEdited({ ...edited, [end]: end === "end" && time === "00:00" ? "24:00" : time });
          setWasListed(false);
        }}
      />
      <Button altStyle title={t("thermostat:ADD_A_RANGE")} disabled={!isPossible} onPress={add} />
      <Button
        title={t("thermostat:SAVE")}
        disabled={!isPossible}
        onPress={saveAll}
        icon={wasListed && saved === draft && <pictograms.check size={20} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({ editor: { gap: space.l } });
