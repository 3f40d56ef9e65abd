import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import type { SchedulerTaskInfo } from "@/device/tasks/types";
import { Text, useTheme } from "@/theme";
import { sunOffsetText } from "./sunOffsetText";
import { TaskRow } from "./TaskRow";
import { WeekDays } from "./WeekDays";

interface ScheduleTaskInfosProps {
  title: string;
  task: SchedulerTaskInfo;
  onToggle: (activated: boolean) => void;
  onEdit: () => void;
}

/** A task that runs on days of the week, at an hour or by the sun. */
export function ScheduleTaskInfos({ task, ...row }: ScheduleTaskInfosProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const color = theme.schedule_widget_text_color ?? "#777";
  const { event, offset } = task.description ?? {};
  return (
    <TaskRow {...row} exists={task.taskObjectId !== undefined} activated={task.activated}>
      {event && offset !== undefined ? (
        <>
          <Text style={[styles.event, { color }]}>{t(`scenarios:${event.toUpperCase()}`)}</Text>
          <Text style={[styles.offset, { color }]}>{sunOffsetText(Number(offset))}</Text>
        </>
      ) : (
        <Text style={[styles.time, { color }]}>{task.taskTime.slice(0, -3)}</Text>
      )}
      <WeekDays days={task.taskDays} invertedColors />
    </TaskRow>
  );
}

const styles = StyleSheet.create({
  time: { fontSize: 32, textAlign: "center" },
  event: { fontSize: 14, textAlign: "center" },
  offset: { fontSize: 18, textAlign: "center", marginBottom: 4 },
});
