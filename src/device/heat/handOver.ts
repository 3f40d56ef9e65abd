import { lookAfter, pursueAim } from "@/cloud/aims/pursueAim";
import { removeRecords } from "@/cloud/aims/recordAims";
import type { AimAnswer, AimKind } from "@/cloud/aims/types";
import type { RecordId } from "@/records/types";
import { allTasks } from "../tasks/readTasks";
import { findDrivers, heatersAssignedTo, heatersOfTask, knownDriversOf } from "./drivers";
import { releaseHeaters } from "./releaseHeaters";

/** The tasks of a heater's own programme, and the thermostats that the heater is assigned to. */
type Heater = Record<"tasks" | "thermostats", readonly RecordId[]>;

const idsOf = (records: readonly { id: RecordId }[]) => records.map(({ id }) => id);

/** Deletes tasks of a heater's own programme, and ends the heat that they leave behind. */
async function endTasks(heater: RecordId, tasks: readonly RecordId[]): Promise<AimAnswer> {
  if (tasks.length === 0) return "done";
  const running = knownDriversOf(heater).filter((id) => tasks.includes(id));
  const isEnded = await releaseHeaters(
    running,
    [heater],
    async () => (await removeRecords(tasks)) === "done",
  );
  return isEnded ? "done" : "unanswered";
}

/**
 * A heater that was given to another thermostat, but still has its old programme, counts as half saved: the programme
 * is deleted.
 */
export const handOverAim: AimKind<Heater> = {
  name: "hand-over",
  async read({ device }) {
    const users = await findDrivers(device);
    return (
      users && {
        tasks: idsOf(users.found.filter((user) => heatersOfTask(user).includes(device))),
        thermostats: idsOf(users.found.filter((user) => heatersAssignedTo(user).includes(device))),
      }
    );
  },
  write({ device, wanted }, { tasks }) {
    const ended = tasks.filter((id) => !wanted.tasks.includes(id));
    return endTasks(device, ended);
  },
  wholeOf(held, last = held) {
    const isTaken = held.thermostats.some((id) => !last.thermostats.includes(id));
    return isTaken ? { ...held, tasks: held.tasks.filter((id) => !last.tasks.includes(id)) } : held;
  },
};

/** Gives heaters to a thermostat with `save`. Once that has succeeded, deletes the heaters' own programmes. */
export async function handOver<T>(heaters: readonly RecordId[], save: () => Promise<T>): Promise<T> {
  for (const heater of heaters) lookAfter(handOverAim, heater);
  await Promise.all(heaters.map((id) => pursueAim(handOverAim, id, (own) => own, { isQuiet: true })));
  const result = await save();
  const tasksOf = (heater: RecordId) =>
    idsOf(allTasks().filter((task) => heatersOfTask(task).includes(heater)));
  if (result) await Promise.all(heaters.map((id) => endTasks(id, tasksOf(id))));
  return result;
}
