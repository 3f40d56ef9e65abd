import { useState } from "react";
import { StyleSheet } from "react-native";
import type { SchedulerTaskInfo } from "@/device/tasks/types";
import { Text, useTheme } from "@/theme";
import { PressArea } from "@/ui";
import { TaskRow } from "./TaskRow";

interface CountdownProps {
  displayedTime: string;
  /** When the server will run the task, in its own words. */
  triggerTime: string;
}

/** A press swaps the moment at which a task runs for the delay that was chosen. */
function Countdown({ displayedTime, triggerTime }: CountdownProps) {
  const { theme } = useTheme();
  const [showsDelay, setShowsDelay] = useState(false);
  const color = theme.schedule_widget_text_color ?? "#777";
  if (!triggerTime) return null;
  return (
    <PressArea style={styles.face} onPress={() => setShowsDelay(!showsDelay)}>
      <Text style={[showsDelay ? styles.delay : styles.trigger, { color }]}>
        {showsDelay ? displayedTime : triggerTime}
      </Text>
    </PressArea>
  );
}

interface DelayTaskInfosProps {
  title: string;
  task: SchedulerTaskInfo;
  onToggle: (activated: boolean) => void;
  onEdit: () => void;
}

/** A task that runs once, a while after it was started. */
export function DelayTaskInfos({ task, ...row }: DelayTaskInfosProps) {
  const triggerTime = task.object?.statusDictionary.Trigger_time;
  return (
    <TaskRow {...row} exists={task.taskObjectId !== undefined} activated={task.activated}>
      <Countdown displayedTime={task.taskTime} triggerTime={String(triggerTime ?? "")} />
    </TaskRow>
  );
}

const styles = StyleSheet.create({
  face: { flex: 1, alignItems: "center", justifyContent: "center" },
  trigger: { fontSize: 16, textAlign: "center" },
  delay: { fontSize: 32, textAlign: "center" },
});
