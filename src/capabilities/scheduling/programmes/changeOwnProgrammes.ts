import { pursueAim } from "@/cloud/aims/pursueAim";
import { tellCommandFailure, tellOnce } from "@/cloud/commands/tellCommandFailure";
import { activeThermostatNames } from "@/device/heat/drivers";
import type { RecordId } from "@/records/types";
import { tellInApplications } from "@/shell/tellFailure";
import { followProgramme } from "./followProgramme";
import { endGroupProgrammes } from "./groupProgramme";
import { isOn, type ProgrammeTask } from "./heaterTasks";
import { outlastStep } from "./outlastStep";
import { programmeAim } from "./programmeAim";
import { heatersInGroup } from "./programmeTasks";

type Tasks = readonly ProgrammeTask[];

type Change = (own: Tasks, heater: RecordId) => Tasks | undefined;

async function changeOne(heater: RecordId, change: Change, ready: Promise<boolean>) {
  let refusal: "left out" | "regulated" | undefined;
  const save = async () =>
    (await ready) &&
    pursueAim(programmeAim, heater, ({ tasks: own }) => {
      const tasks = change(own, heater);
      const isBegun = tasks && isOn(tasks) && !isOn(own);
      if (!tasks) refusal = "left out";
      else if (isBegun && activeThermostatNames(heater).length > 0) refusal = "regulated";
      return tasks && !refusal ? { tasks } : undefined;
    });
  const saving = save();
  followProgramme(heater, saving);
  outlastStep(heater, saving);
  if (await saving) return "saved";
  return refusal ?? "failed";
}

/**
 * Changes the programme of a heater, or of each heater of a group, and has them follow it. If `change` returns
 * `undefined`, the heater keeps its programme. No programme begins while a thermostat of the heater is on. Resolves to
 * whether any heater has taken the change; if so, the user is told for which other heaters it failed.
 */
export async function changeOwnProgrammes(device: RecordId, change: Change): Promise<boolean> {
  const heaters = heatersInGroup(device);
  const ready = endGroupProgrammes(heaters);
  const outcomes = await Promise.all(heaters.map((heater) => changeOne(heater, change, ready)));
  if (!outcomes.includes("saved")) {
    const thermostats = new Set(heaters.flatMap(activeThermostatNames));
    if (outcomes.includes("regulated")) tellOnce(device, () => tellInApplications([...thermostats]));
    return false;
  }
  for (const heater of heaters.filter((_, at) => outcomes[at] === "failed"))
    tellCommandFailure(heater, "setting");
  return true;
}
