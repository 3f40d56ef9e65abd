import { pursueAim } from "@/cloud/aims/pursueAim";
import { removeRecords } from "@/cloud/aims/recordAims";
import type { AimKind } from "@/cloud/aims/types";
import type { RecordId } from "@/records/types";
import { isOn, newestProgramme, type ProgrammeTask } from "./heaterTasks";
import { programmeAim } from "./programmeAim";
import { findProgramme, groupsWithProgramme, heatersInGroup } from "./programmeTasks";

/** Gives a heater what was planned for its group, unless it has a programme of its own that counts. */
function handOn(heater: RecordId, tasks: readonly ProgrammeTask[]): Promise<boolean> {
  const isNeeded = (own: readonly ProgrammeTask[]) => own.length === 0 || (isOn(tasks) && !isOn(own));
  const copies = tasks.map(({ id: _, ...task }) => task);
  return pursueAim(programmeAim, heater, (own) => (isNeeded(own.tasks) ? { tasks: copies } : own), {
    isQuiet: true,
  });
}

/**
 * What is stored for a group itself. It runs beside the programmes of the group's heaters, so it goes to those that
 * follow none, and ends.
 */
export const groupProgramme: AimKind<readonly ProgrammeTask[]> = {
  name: "group programme",
  read: async ({ device }) => (await findProgramme(device))?.tasks,
  async write({ device }, held) {
    const programme = newestProgramme(held);
    const handedOn = await Promise.all(heatersInGroup(device).map((heater) => handOn(heater, programme)));
    if (handedOn.includes(false)) return "unanswered";
    return held.length ? removeRecords(held.flatMap(({ id }) => id ?? [])) : "done";
  },
  wholeOf: () => [],
};

/** Ends what is stored for groups of these heaters. Answers whether nothing of it is left. */
export async function endGroupProgrammes(heaters: readonly RecordId[]): Promise<boolean> {
  const endings = groupsWithProgramme(heaters).map((group) =>
    pursueAim(groupProgramme, group, () => [], { isQuiet: true }),
  );
  return !(await Promise.all(endings)).includes(false);
}
