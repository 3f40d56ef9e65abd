import type { RecordId } from "@/records/types";
import type { Navigation } from "@/shell/navigation/routes";
import { useLeaveWizard } from "@/shell/navigation/useLeaveWizard";
import type { SchedulerTaskInfo } from "./tasks/types";

function navigateToSchedule(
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

function navigateToDelay(itemId: RecordId, task: SchedulerTaskInfo, title: string, navigation: Navigation) {
  navigation.navigate("ProductDelay", {
    itemId,
    taskName: task.name,
    taskObject: task.object,
    initTime: task.taskTime,
    title,
  });
}

/** Functions that open the editors of a device's tasks, and that lead from a wizard to the device that it has added. */
export const useMyTools = () => ({
  navigateToSchedule,
  navigateToDelay,
  navigateToNewProduct: useLeaveWizard(),
});
