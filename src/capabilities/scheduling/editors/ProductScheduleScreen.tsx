import { useRoute } from "@react-navigation/native";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { NO_DAYS } from "@/device/tasks/date";
import type { AnyId } from "@/records/types";
import type { RouteOf } from "@/shell/navigation/routes";
import { onDaysCallbackChange } from "../days";
import { WeekDays } from "../rows/WeekDays";
import { ActionList } from "./ActionList";
import { ScheduleTaskPicker } from "./ScheduleTaskPicker";
import { TaskEditorPage } from "./TaskEditorPage";
import { useSaveTask, useTell } from "./useSaveTask";
import { useTaskActions } from "./useTaskActions";
import { useTaskTimes } from "./useTaskTimes";

/** Plans what a device does on days of the week, at an hour or by the sun. */
export function ProductScheduleScreen() {
  const { params } = useRoute<RouteOf<"ProductSchedule">>();
  const { itemId, taskName, taskObject, title, associatedAction } = params;
  const { t } = useTranslation();
  const tell = useTell();
  const { isSaving, isSaved, save } = useSaveTask();
  const times = useTaskTimes(taskObject);
  const actions = useTaskActions(itemId, taskObject, associatedAction);
  const [days, setDays] = useState<readonly AnyId[]>(params.days ?? NO_DAYS);

  async function submit() {
    const { selection } = times;
    if (!days.some((day) => Number(day) > 0)) {
      tell("DAYS_MANDATORY_TITLE", "DAYS_MANDATORY_DESCRIPTION");
    } else if ("event" in selection && selection.weatherId === undefined) {
      tell("WEATHER_MANDATORY", "WEATHER_MANDATORY_DESCRIPTION");
    } else if (await save(itemId, taskName, selection, days, actions.script())) {
      tell("SCHEDULE_SET_SUCCESS_TITLE", "SCHEDULE_SET_SUCCESS_DESCRIPTION");
    }
  }

  return (
    <TaskEditorPage
      title={title}
      submitTitle={t("SAVE")}
      isSaving={isSaving}
      isSaved={isSaved}
      onSubmit={submit}
    >
      <ScheduleTaskPicker {...times} />
      <WeekDays editable days={days} callback={(flags) => setDays(onDaysCallbackChange(flags))} />
      <ActionList {...actions} />
    </TaskEditorPage>
  );
}
