import { updateObjectFlags } from "@/cloud/builders";
import { tellCommandFailure } from "@/cloud/commands/pursue";
import { succeeded } from "@/cloud/results";
import type { RecordId } from "@/records/types";
import { heaterSetIsActivated, plainAction } from "@/store/actions";
import { appStore } from "@/store/appStore";
import { endLater, inTurn } from "../inTurn";
import { dropRepair, keepRepair, type SwitchRepair } from "../repairs";
import type { ReadonlyHeatingWeek } from "./heatingWeek";
import { findProgrammeTasks, type ProgrammeTask, showProgrammeTasks } from "./programmeTasks";
import { replaceProgramme } from "./replaceProgramme";

/** "overtaken" by a later wish, which then decides. */
type SwitchOutcome = "ok" | "error" | "overtaken";

/** What the server was asked for before it took a wish may still arrive for so long. */
const READING_TIME = 2000;

const lastWishes = new Map<RecordId, symbol>();

/** Writes one task after the other, up to the first refusal; answers those that the server has taken. */
async function write(tasks: readonly ProgrammeTask[], isActivated: boolean, isWanted = () => true) {
  const written: ProgrammeTask[] = [];
  for (const task of tasks) {
    if (!isWanted() || !succeeded(await updateObjectFlags(task.id, { deactivated: !isActivated }))) break;
    written.push(task);
  }
  const ids = written.map(({ id }) => id);
  appStore().dispatch(plainAction("FLAGS_DIRECTS", { ids, flag: "deactivated", value: !isActivated }));
  return written;
}

/** Switches all tasks, or none: of half a programme, the heating would stay as it is for hours. */
async function switchTasks(
  objectId: RecordId,
  tasks: readonly ProgrammeTask[],
  isActivated: boolean,
  isWanted: () => boolean,
): Promise<SwitchOutcome> {
  const others = tasks.filter((task) => task.isActivated !== isActivated);
  const keep = (isOn: boolean) => keepRepair(objectId, { kind: "switch", objectId, isActivated: isOn });
  await keep(isActivated);
  const written = await write(others, isActivated, isWanted);
  if (!isWanted()) return "overtaken";
  if (written.length === others.length) {
    await dropRepair(objectId);
    return "ok";
  }
  // The one that failed may have been switched without an answer.
  const touched = others.slice(0, written.length + 1);
  const takeBack = async () => {
    if (!isWanted()) return true;
    const isDone = (await write(touched, !isActivated)).length === touched.length;
    if (isDone) await dropRepair(objectId);
    return isDone;
  };
  await keep(!isActivated);
  if (!(await takeBack())) endLater(objectId, takeBack);
  return "error";
}

/** Ends a switch that the app was closed in, unless the programme is whole; answers whether nothing is left to do. */
export async function repairSwitch({ objectId, isActivated }: SwitchRepair): Promise<boolean> {
  const tasks = (await findProgrammeTasks(objectId))?.filter((task) => !task.isWithdrawn);
  if (!tasks) return false;
  const others = tasks.filter((task) => task.isActivated !== isActivated);
  return others.length === tasks.length || (await write(others, isActivated)).length === others.length;
}

/**
 * Switches a device's programme on or off. It shows at once, the last wish wins, and a refusal leads back to what the
 * tasks say, with a message. A device that has no programme yet gets the first one, if one is given.
 */
export async function switchProgramme(
  objectId: RecordId,
  isActivated: boolean,
  first?: ReadonlyHeatingWeek,
): Promise<SwitchOutcome> {
  const wish = Symbol();
  const isWanted = () => lastWishes.get(objectId) === wish;
  const show = (wished?: boolean) => appStore().dispatch(heaterSetIsActivated(objectId, wished));
  lastWishes.set(objectId, wish);
  show(isActivated);

  const outcome = await inTurn(objectId, async () => {
    if (!isWanted()) return "overtaken";
    const tasks = (await findProgrammeTasks(objectId))?.filter((task) => !task.isWithdrawn);
    if (!tasks) return "error";
    showProgrammeTasks(objectId, tasks);
    if (tasks.length || !first) return switchTasks(objectId, tasks, isActivated, isWanted);
    return (await replaceProgramme(objectId, first)) ? "ok" : "error";
  });
  if (!isWanted()) return "overtaken";
  if (outcome === "ok") setTimeout(() => isWanted() && show(), READING_TIME);
  else {
    show();
    tellCommandFailure(objectId);
  }
  return outcome;
}
