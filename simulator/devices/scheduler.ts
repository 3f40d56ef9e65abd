import { schedulerTask, scheduleTask } from "../scheduling/scheduleTask";
import type { DeviceKind } from "./types";

export const schedulers: DeviceKind[] = [
  {
    typeName: "Scheduler",
    className: "Scheduler",
    path: "scheduler",
    virtual: true,
    actions: { SCHEDULE: { needs: ["date"], run: scheduleTask } },
  },
  schedulerTask,
];
