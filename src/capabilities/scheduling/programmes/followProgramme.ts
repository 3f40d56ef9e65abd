import { commandDevice } from "@/cloud/commands/commandDevice";
import { watchWishes } from "@/cloud/commands/sendInTurn";
import { watchSignOut } from "@/cloud/session/signOuts";
import type { RecordId } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { pause } from "@/timing";
import { convertToSchedule } from "./heaterTasks";
import { currentMode, mappedActions } from "./heatingWeek";
import { getHeatingTasks } from "./programmeTasks";

/** How long an order may be on its way, and the phone behind the home's clock, in ms. */
const DOUBT = 3000;

/** Saves of one heater that overlap: the last one has it follow what stands by then. */
interface Burst {
  last?: Promise<boolean>;
  hasSaved: boolean;
}

const bursts = new Map<RecordId, Burst>();

/** The mode that a heater's programme has for now; nothing while it is off. */
function plannedMode(heater: RecordId): string | undefined {
  const { ids, descriptions } = getHeatingTasks(heater);
  const isRunning = ids.some((id) => !getObjectById(appState(), id)?.flags?.deactivated);
  return isRunning ? currentMode(convertToSchedule(heater, descriptions)) : undefined;
}

/**
 * Has a heater follow its programme as soon as that is saved, unless somebody has told it something else meanwhile.
 * Another phone may have saved one at the same time: what stands counts, not what was saved here.
 */
export async function followProgramme(heater: RecordId, saving: Promise<boolean>) {
  const shownStatus = () => getObjectById(appState(), heater)?.statusDictionary.status;
  const watch = () => watchWishes({ id: heater, about: "status" });
  const hasSignedOut = watchSignOut();
  const former = getHeatingTasks(heater).descriptions;
  /** What it may report though nobody has told it anything: programmes go on while they are replaced. */
  const expected = [shownStatus()];
  let hasNewWish = watch();

  const burst: Burst = bursts.get(heater) ?? { hasSaved: false };
  bursts.set(heater, burst);
  burst.last = saving;
  if (await saving) burst.hasSaved = true;

  const isWanted = () =>
    bursts.get(heater)?.last === saving && burst.hasSaved && !hasNewWish() && !hasSignedOut();
  let told: string | undefined;
  for (let mode = plannedMode(heater); isWanted() && mode !== told; mode = plannedMode(heater)) {
    const action = mode && mappedActions[mode];
    expected.push(mode, currentMode(convertToSchedule(heater, former)));
    if (!action || !expected.includes(shownStatus())) break;
    // Whoever has no power will report no such thing, and its user hears of it.
    commandDevice({ id: heater, action, destination: { status: mode } });
    hasNewWish = watch();
    told = mode;
    // On its way it may have met the programme's next step, or another phone's order, and come on top of that.
    await pause(DOUBT);
  }
  if (bursts.get(heater)?.last === saving) bursts.delete(heater);
}
