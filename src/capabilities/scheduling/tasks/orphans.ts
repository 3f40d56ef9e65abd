import type { RecordId } from "@/records/types";
import { getObjectById, getObjectsByTypeName } from "@/store/selectors";
import type { RootState } from "@/store/state";

/** How the tasks of a device are called, and the scenarios that they run. */
const PLAN = /^(?:__Task-[^-]+-[^-]+-|__Heat-Sched-|tas[ /])(\d+)(?![^- /])/;

/** What is still planned for devices that exist no more, by their ids. */
export function getOrphans(state: RootState): Map<RecordId, RecordId[]> {
  const orphans = new Map<RecordId, RecordId[]>();
  const plans = ["SchedulerTask", "Associations"].flatMap((type) => getObjectsByTypeName(state, type));
  for (const id of plans) {
    const device = Number(PLAN.exec(getObjectById(state, id)?.name ?? "")?.[1]);
    if (device && !getObjectById(state, device)) orphans.set(device, [...(orphans.get(device) ?? []), id]);
  }
  return orphans;
}
