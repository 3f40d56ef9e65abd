import { pursueAim } from "@/cloud/aims/pursueAim";
import type { RecordId } from "@/records/types";
import type { RuntimeDatas } from "@/store/state";
import { switchPlan } from "./switchPlan";
import { taskAim } from "./taskAim";

const shownAs = (taskName: string) => `activated ${taskName}` as const;

/** What was wished of a task's switch and is on its way, by its device's runtime data. */
export const shownSwitch = (device: RuntimeDatas | undefined, taskName: string) =>
  device?.[shownAs(taskName)] as boolean | undefined;

/** Switches a device's task on or off: the one that has the name once its saves are done. Answers whether it is so. */
export const setTaskActivated = (device: RecordId, taskName: string, isActivated: boolean) =>
  switchPlan({ device, shownAs: shownAs(taskName) }, isActivated, (isWanted) =>
    pursueAim(
      taskAim,
      device,
      (task) =>
        task.date === undefined || !isWanted(device) ? undefined : { ...task, isDeactivated: !isActivated },
      { subject: taskName },
    ),
  );
