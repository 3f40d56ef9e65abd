import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import { fontSizes, space, Text, useTheme } from "@/theme";
import { sunOffsetText } from "./sunOffsetText";
import { type TaskInfosProps, TaskRow } from "./TaskRow";
import { WeekDays } from "./WeekDays";

/** A task that runs on days of the week, at an hour or by the sun. */
export function ScheduleTaskInfos(props: TaskInfosProps) {
  const { task } = props;
  const { t } = useTranslation();
  const { theme } = useTheme();
  const color = theme.schedule_widget_text_color;
  const { event, offset } = task.description ?? {};
  return (
    <TaskRow {...props}>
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
  time: { fontSize: fontSizes.figure, textAlign: "center" },
  event: { fontSize: fontSizes.text, textAlign: "center" },
  offset: { fontSize: fontSizes.name, textAlign: "center", marginBottom: space.xs },
});
