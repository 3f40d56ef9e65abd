import { CommonActions } from "@react-navigation/native";
import type { RecordId } from "@/records/types";
import type { Navigation, RouteName } from "@/shell/navigation/routes";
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

/** Lands on the dashboard and leaves the wizard's stack at its first screen for the next visit. */
function navigateToNewProduct(
  navigation: Navigation,
  stackRoute: RouteName = "AddProduct",
  target: RouteName = "Home",
) {
  navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: stackRoute }] }));
  setTimeout(() => navigation.dispatch(CommonActions.navigate(target)), 0);
}

const tools = { navigateToSchedule, navigateToDelay, navigateToNewProduct };

/** Navigation shortcuts that dashboard and wizard screens share. */
export function useMyTools() {
  return tools;
}
