import { useState } from "react";
import { StyleSheet } from "react-native";
import { fontSizes, Text, useTheme } from "@/theme";
import { PressArea } from "@/ui";
import { type TaskInfosProps, TaskRow } from "./TaskRow";

interface CountdownProps {
  displayedTime: string;
  /** The time at which the cloud will run the task, as the cloud writes it. Empty until the time is known. */
  triggerTime: string;
}

/** Shows when a task will run. After a press, or while that time isn't known yet, shows the chosen delay instead. */
function Countdown({ displayedTime, triggerTime }: CountdownProps) {
  const { theme } = useTheme();
  const [isTurned, setTurned] = useState(false);
  const showsDelay = isTurned || !triggerTime;
  const color = theme.schedule_widget_text_color;
  return (
    <PressArea
      style={styles.face}
      onPress={() => setTurned(!isTurned)}
      accessibilityLabel={showsDelay ? displayedTime : triggerTime}
    >
      <Text style={[showsDelay ? styles.delay : styles.trigger, { color }]}>
        {showsDelay ? displayedTime : triggerTime}
      </Text>
    </PressArea>
  );
}

/** A task that runs once, a while after it was started. */
export function DelayTaskInfos(props: TaskInfosProps) {
  const { task } = props;
  const triggerTime = task.taskObjectId && task.object?.statusDictionary.Trigger_time;
  return (
    <TaskRow {...props}>
      <Countdown displayedTime={task.taskTime} triggerTime={String(triggerTime ?? "")} />
    </TaskRow>
  );
}

const styles = StyleSheet.create({
  face: { flex: 1, alignItems: "center", justifyContent: "center" },
  trigger: { fontSize: fontSizes.label, textAlign: "center" },
  delay: { fontSize: fontSizes.figure, textAlign: "center" },
});
