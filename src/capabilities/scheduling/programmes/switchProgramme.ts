import type { RecordId } from "@/records/types";
import { switchPlan } from "../tasks/switchPlan";
import { changeOwnProgrammes } from "./changeOwnProgrammes";
import { switched, tasksOfWeek } from "./heaterTasks";
import type { ReadonlyHeatingWeek } from "./heatingWeek";
import { heatersInGroup } from "./programmeTasks";

/**
 * Switches the programme of a device, or of each heater of a group, on or off. Switching on gives `first` to a heater
 * that has no programme.
 */
export const switchProgramme = (
  device: RecordId,
  isActivated: boolean,
  first: ReadonlyHeatingWeek = [],
): Promise<boolean> =>
  switchPlan(
    { device, shownBy: heatersInGroup(device), shownAs: "programActivated" },
    isActivated,
    (isWanted) =>
      changeOwnProgrammes(device, (tasks, heater) => {
        if (!isWanted(heater)) return undefined;
        return tasks.length || !isActivated ? switched(tasks, isActivated) : tasksOfWeek(first);
      }),
  );
