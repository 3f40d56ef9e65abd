import { appStore } from "@/cloud/injectedStore";
import type { AnyId } from "@/records/types";
import { setTaskDeactivatedFlag } from "@/store/actions";
import { inTurn } from "../inTurn";
import { convertToSchedule } from "./heaterTasks";
import type { HeatingWeek } from "./heatingWeek";
import { findProgrammeTasks } from "./programmeTasks";

export interface SwitchOutcome {
  /** "overtaken" by a later wish, which then decides. */
  status: "ok" | "error" | "overtaken";
  /** What the device's tasks say; nothing when it has none. */
  week?: HeatingWeek;
}

const lastWishes = new Map<string, symbol>();

/** Switches all tasks of a device's programme, or none: of half a programme, the heating would stay as it is for hours. */
export function switchProgramme(objectId: AnyId, isActivated: boolean): Promise<SwitchOutcome> {
  const wish = Symbol();
  lastWishes.set(String(objectId), wish);
  const isOvertaken = () => lastWishes.get(String(objectId)) !== wish;

  return inTurn(objectId, async () => {
    if (isOvertaken()) return { status: "overtaken" };
    const tasks = (await findProgrammeTasks(objectId))?.filter((task) => !task.isWithdrawn);
    if (!tasks) return { status: isOvertaken() ? "overtaken" : "error" };
    if (tasks.length === 0) return { status: "ok" };

    const write = (switched: typeof tasks, isOn: boolean) => {
      const ids = switched.map(({ id }) => id);
      return appStore().dispatch(setTaskDeactivatedFlag(objectId, ids, !isOn));
    };
    const isTaken = await write(tasks, isActivated);
    // A programme that was as wished already stays so.
    const changed = tasks.filter((task) => task.isActivated !== isActivated);
    if (!isTaken) await write(changed, !isActivated);
    if (isOvertaken()) return { status: "overtaken" };
    const descriptions = tasks.map(({ description }) => description);
    return { status: isTaken ? "ok" : "error", week: convertToSchedule(objectId, descriptions) };
  });
}
