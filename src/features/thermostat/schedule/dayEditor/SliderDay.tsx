import { useState } from "react";
import { useTranslation } from "react-i18next";
import { pictograms } from "@/icons";
import type { RecordId } from "@/records/types";
import { followSave } from "@/shell/followSave";
import type { RouteOf } from "@/shell/navigation/routes";
import { useTurnableScreen } from "@/shell/useTurnableScreen";
import { Button, useOnceDrawn, useReservedFoot } from "@/ui";
import { saveDay } from "../../saveThermostat";
import type { Day } from "../../week/dayRanges";
import { defaultWeek } from "../../week/defaultWeek";
import { useWeek } from "../useWeek";
import { DayPage } from "./DayPage";
import { TrackEditor } from "./TrackEditor";
import { useTrack } from "./useTrack";

interface DayEditorProps {
  itemId: RecordId;
  dayIndex: number;
  /** Only read when the editor opens: a save from elsewhere mustn't change what the user edits. */
  day: Day;
}

function DayEditor({ itemId, dayIndex, day }: DayEditorProps) {
  const { t } = useTranslation();
  const track = useTrack(day);
  const { modes, settled } = track;
  /** The track's `modes` and `settled`, as they were last sent and as they were last saved. */
  const [sent, setSent] = useState<unknown[]>([]);
  const [saved, setSaved] = useState<unknown[]>([]);
  const isUnchangedSince = (day: unknown[]) => day[0] === modes && day[1] === settled;

  const save = useOnceDrawn(async () => {
    const own = [modes, settled];
    setSent(own);
    const saving = saveDay(itemId, dayIndex, track.read());
    if (await followSave(itemId, saving)) setSaved(own);
    // A newer save may be on its way.
    setSent((latest) => (latest === own ? [] : latest));
  });
  return (
    <TrackEditor track={track}>
      <Button
        justWidth
        title={t("SAVE")}
        onPress={save}
        disabled={isUnchangedSince(sent)}
        icon={isUnchangedSince(saved) && <pictograms.check size={20} />}
      />
    </TrackEditor>
  );
}

/** One day of a thermostat's week, on a phone held sideways. */
export function SliderDay({ route: { params } }: { route: RouteOf<"ThermostatScheduleDay"> }) {
  const { itemId, dayIndex, dayLabel } = params;
  useTurnableScreen(true);
  useReservedFoot();
  const day = useWeek(itemId)?.[dayIndex];
  return (
    <DayPage title={dayLabel}>
      {day && (
        <DayEditor
          itemId={itemId}
          dayIndex={dayIndex}
          day={day.length ? day : (defaultWeek[dayIndex] ?? [])}
        />
      )}
    </DayPage>
  );
}
