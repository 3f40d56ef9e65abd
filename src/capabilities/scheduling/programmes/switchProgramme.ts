import type { RecordId } from "@/records/types";
import { switchPlan } from "../tasks/switchPlan";
import { tasksOfWeek } from "./heaterTasks";
import type { ReadonlyHeatingWeek } from "./heatingWeek";
import { programmeAim } from "./programmeAim";

/** Switches a device's programme on or off. One that has none yet gets the first one, if one is given. */
export const switchProgramme = (
  device: RecordId,
  isActivated: boolean,
  first: ReadonlyHeatingWeek = [],
): Promise<boolean> =>
  switchPlan(
    { kind: programmeAim, device, shownAs: "programActivated" },
    isActivated,
    ({ tasks, isOverruled }) => {
      if (isActivated && isOverruled) return undefined;
      return { tasks: tasks.length ? tasks.map((task) => ({ ...task, isActivated })) : tasksOfWeek(first) };
    },
  );
