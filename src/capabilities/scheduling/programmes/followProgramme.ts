import { commandDevice } from "@/cloud/commands/commandDevice";
import { watchWishes } from "@/cloud/commands/sendInTurn";
import { watchSignOut } from "@/cloud/session/signOuts";
import type { SchedulerTaskDescription } from "@/records/taskDescription";
import type { RecordId } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { pause } from "@/timing";
import { convertToSchedule, isOn, type ProgrammeTask } from "./heaterTasks";
import { currentMode, mappedActions } from "./heatingWeek";
import { getHeatingTasks } from "./programmeTasks";

/** So long an order is on its way at most, and the phone may be behind the home's clock, in ms. */
const DOUBT = 3000;

type Saving = Promise<readonly ProgrammeTask[] | undefined>;

/** Saves of one heater that overlap: the last one has it follow what stands by then. */
interface Burst {
  last?: Saving;
  tasks: readonly ProgrammeTask[];
}

const bursts = new Map<RecordId, Burst>();

/** Something else drives a heater from now on. */
export const stopFollowing = (heater: RecordId) => bursts.delete(heater);

/**
 * Has a heater follow its programme as soon as that is saved, unless somebody has told it something else meanwhile.
 * `saving` answers the tasks that it has then.
 */
export async function followProgramme(heater: RecordId, saving: Saving) {
  const modeOf = (tasks: readonly SchedulerTaskDescription[]) =>
    currentMode(convertToSchedule(heater, tasks));
  const shownStatus = () => getObjectById(appState(), heater)?.statusDictionary.status;
  const watch = () => watchWishes({ id: heater, about: "status" });
  const hasSignedOut = watchSignOut();
  const former = getHeatingTasks(heater).descriptions;
  /** What it may report though nobody has told it anything: programmes go on while they are replaced. */
  const expected = [shownStatus()];
  let hasNewWish = watch();

  const burst: Burst = bursts.get(heater) ?? { tasks: [] };
  bursts.set(heater, burst);
  burst.last = saving;
  const saved = await saving;
  if (saved) burst.tasks = saved;

  const isWanted = () =>
    bursts.get(heater)?.last === saving && isOn(burst.tasks) && !hasNewWish() && !hasSignedOut();
  let told: string | undefined;
  for (let mode = modeOf(burst.tasks); isWanted() && mode !== told; mode = modeOf(burst.tasks)) {
    const action = mode && mappedActions[mode];
    expected.push(mode, modeOf(former));
    if (!action || !expected.includes(shownStatus())) break;
    // Whoever has no power will report no such thing, and its user hears of it.
    commandDevice({ id: heater, action, destination: { status: mode } });
    hasNewWish = watch();
    told = mode;
    // On its way it may have met the programme's next step, and come on top of that.
    await pause(DOUBT);
  }
  if (bursts.get(heater)?.last === saving) bursts.delete(heater);
}
