import { pursueAim } from "@/cloud/aims/pursueAim";
import type { RecordId } from "@/records/types";
import { followProgramme } from "./followProgramme";
import { endGroupProgrammes } from "./groupProgramme";
import type { ProgrammeTask } from "./heaterTasks";
import { programmeAim } from "./programmeAim";
import { heatersIn, type Programme } from "./programmeTasks";

type Tasks = readonly ProgrammeTask[];

/**
 * Changes the programme of a heater, or of each heater of a group, and has them follow it. `change` answers nothing for
 * one that is left out. Answers whether all others have theirs, and there are some.
 */
export async function changeOwnProgrammes(
  device: RecordId,
  change: (own: Programme, heater: RecordId) => Tasks | undefined,
): Promise<boolean> {
  const heaters = heatersIn(device);
  const isReady = endGroupProgrammes(heaters);

  const outcomes = heaters.map(async (heater) => {
    let isLeftOut = false;
    let wanted: Tasks | undefined;
    const save = async () => {
      const isSaved =
        (await isReady) &&
        (await pursueAim(programmeAim, heater, (own) => {
          wanted = change(own, heater);
          isLeftOut = !wanted;
          return wanted && { tasks: wanted };
        }));
      return isSaved ? wanted : undefined;
    };
    const saving = save();
    followProgramme(heater, saving);
    return (await saving) ? "saved" : isLeftOut ? "left out" : "failed";
  });
  const all = await Promise.all(outcomes);
  return all.includes("saved") && !all.includes("failed");
}
