import { pursueAim } from "@/cloud/aims/pursueAim";
import { tellCommandFailure } from "@/cloud/commands/tellCommandFailure";
import type { RecordId } from "@/records/types";
import { followProgramme } from "./followProgramme";
import { endGroupProgrammes } from "./groupProgramme";
import type { ProgrammeTask } from "./heaterTasks";
import { outlastStep } from "./outlastStep";
import { programmeAim } from "./programmeAim";
import { heatersIn, type Programme } from "./programmeTasks";

type Tasks = readonly ProgrammeTask[];

type Change = (own: Programme, heater: RecordId) => Tasks | undefined;

async function changeOne(heater: RecordId, change: Change, isReady: Promise<boolean>) {
  let isLeftOut = false;
  const save = async () =>
    (await isReady) &&
    pursueAim(programmeAim, heater, (own) => {
      const tasks = change(own, heater);
      isLeftOut = !tasks;
      return tasks && { tasks };
    });
  const saving = save();
  followProgramme(heater, saving);
  outlastStep(heater, saving);
  if (await saving) return "saved";
  return isLeftOut ? "left out" : "failed";
}

/**
 * Changes the programme of a heater, or of each heater of a group, and has them follow it. `change` answers nothing for
 * one that is left out. Answers whether any has taken it: of the others of its group the user hears by name.
 */
export async function changeOwnProgrammes(device: RecordId, change: Change): Promise<boolean> {
  const heaters = heatersIn(device);
  const isReady = endGroupProgrammes(heaters);
  const outcomes = await Promise.all(heaters.map((heater) => changeOne(heater, change, isReady)));
  if (!outcomes.includes("saved")) return false;
  for (const heater of heaters.filter((_, at) => outcomes[at] === "failed"))
    tellCommandFailure(heater, "setting");
  return true;
}
