import type { SchedulerTaskInfo } from "@/device/tasks/types";
import type { RecordId } from "@/records/types";
import type { Navigation } from "@/shell/navigation/routes";

export function navigateToSchedule(
  itemId: RecordId,
  task: SchedulerTaskInfo,
  title: string,
  navigation: Navigation,
  associatedAction?: string,
) {
  navigation.navigate("ProductSchedule", {
    itemId,
    taskName: task.name,
    taskObject: task.object,
    initTime: task.taskTime,
    days: task.taskDays,
    datas: task,
    title,
    associatedAction,
  });
}

export function navigateToDelay(
  itemId: RecordId,
  task: SchedulerTaskInfo,
  title: string,
  navigation: Navigation,
) {
  navigation.navigate("ProductDelay", {
    itemId,
    taskName: task.name,
    taskObject: task.object,
    initTime: task.taskTime,
    title,
  });
}
