import type { SchedulerTaskInfo } from "@/device/tasks/types";
import type { AnyId, RecordId, StoredObject } from "@/records/types";

interface EditedTask {
  itemId: RecordId;
  taskName: string;
  taskObject?: StoredObject;
  /** When the task runs: "07:30:00", or "+20m" for a delay. */
  initTime?: string;
  title?: string;
  datas?: SchedulerTaskInfo;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      ProductSchedule: EditedTask & { days?: AnyId[]; associatedAction?: string };
      ProductDelay: EditedTask;
    }
  }
}
