import { commandDevice } from "@/cloud/commands/commandDevice";
import { watchWishes } from "@/cloud/commands/sendInTurn";
import type { RecordId } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { convertToSchedule, isOn, type ProgrammeTask } from "./heaterTasks";
import { currentMode, mappedActions } from "./heatingWeek";

type Tasks = readonly ProgrammeTask[];

/** Saves of one heater that overlap. */
interface Burst {
  open: number;
  /** What the last one has saved. */
  tasks: Tasks;
  /** Whether somebody has told the heater something else since the last one began. */
  isTold: () => boolean;
}

const bursts = new Map<RecordId, Burst>();

function watchOrders(heater: RecordId): () => boolean {
  const shownStatus = () => getObjectById(appState(), heater)?.statusDictionary.status;
  const before = shownStatus();
  const hasNewWish = watchWishes({ id: heater, about: "status" });
  return () => hasNewWish() || shownStatus() !== before;
}

/**
 * Has a heater follow its programme as soon as that is saved, unless somebody has told it something else meanwhile.
 * `saving` answers the tasks that it has then.
 */
export async function followProgramme(heater: RecordId, saving: Promise<Tasks | undefined>) {
  const isTold = watchOrders(heater);
  const burst: Burst = bursts.get(heater) ?? { open: 0, tasks: [], isTold };
  bursts.set(heater, burst);
  burst.open += 1;
  burst.isTold = isTold;
  const saved = await saving;
  if (saved) burst.tasks = saved;
  burst.open -= 1;
  if (burst.open > 0) return;
  bursts.delete(heater);

  const mode = isOn(burst.tasks) ? currentMode(convertToSchedule(heater, burst.tasks)) : undefined;
  const action = mode && mappedActions[mode];
  if (!action || burst.isTold()) return;
  // Whoever has no power will report no such thing, and its user hears of it.
  commandDevice({ id: heater, action, destination: { status: mode } });
}
