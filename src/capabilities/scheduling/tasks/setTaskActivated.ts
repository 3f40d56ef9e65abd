import { pursueAim } from "@/cloud/aims/pursueAim";
import type { RecordId } from "@/records/types";
import type { RuntimeDatas } from "@/store/state";
import { switchPlan } from "./switchPlan";
import { taskAim } from "./taskAim";

const shownAs = (taskName: string) => `activated ${taskName}` as const;

/** Returns the user's wish for a task's switch while it is on its way, from the runtime data of the task's device. */
export const shownSwitch = (device: RuntimeDatas | undefined, taskName: string) =>
  device?.[shownAs(taskName)] as boolean | undefined;

/** Switches a device's task on or off, after the saves that are under way. Resolves to whether that was done. */
export const setTaskActivated = (device: RecordId, taskName: string, isActivated: boolean) =>
  switchPlan({ device, shownAs: shownAs(taskName) }, isActivated, (isWanted) =>
    pursueAim(
      taskAim,
      device,
      (task) => {
        const isGone = task.date === undefined;
        return isGone || !isWanted(device) ? undefined : { ...task, isDeactivated: !isActivated };
      },
      { subject: taskName },
    ),
  );
