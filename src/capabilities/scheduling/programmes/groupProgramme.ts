import { pursueAim } from "@/cloud/aims/pursueAim";
import { removeRecords } from "@/cloud/aims/recordAims";
import type { AimKind } from "@/cloud/aims/types";
import type { RecordId } from "@/records/types";
import { isOn, newestProgramme, type ProgrammeTask } from "./heaterTasks";
import { programmeAim } from "./programmeAim";
import { findProgramme, groupsWithProgramme, heatersInGroup } from "./programmeTasks";

/** Copies a group's programme to a heater, if the heater has none, or has one that is off while the group's is on. */
function handOn(heater: RecordId, tasks: readonly ProgrammeTask[]): Promise<boolean> {
  const isNeeded = (own: readonly ProgrammeTask[]) => own.length === 0 || (isOn(tasks) && !isOn(own));
  const copies = tasks.map(({ id: _, ...task }) => task);
  return pursueAim(programmeAim, heater, (own) => (isNeeded(own.tasks) ? { tasks: copies } : own), {
    isQuiet: true,
  });
}

/**
 * A programme that is stored for a group itself. It would run beside the programmes of the group's heaters, so it is
 * copied to the heaters that follow none, and then deleted.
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

/** Deletes the programmes that are stored for groups of these heaters. Resolves to whether none is left. */
export async function endGroupProgrammes(heaters: readonly RecordId[]): Promise<boolean> {
  const endings = groupsWithProgramme(heaters).map((group) =>
    pursueAim(groupProgramme, group, () => [], { isQuiet: true }),
  );
  return !(await Promise.all(endings)).includes(false);
}
