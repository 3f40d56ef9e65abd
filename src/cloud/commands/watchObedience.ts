import type { RecordId, StatusDictionary } from "@/records/types";
import { appState, appStore } from "@/store/appStore";
import { isSameStatus, reportedStatus } from "@/store/reducers/wishes";
import { getObjectById } from "@/store/selectors";
import { pause } from "@/timing";
import { USUAL_ARRIVAL } from "../arrivalTimes";
import type { Proof } from "./sendOnce";

/** How far a device is from what it was told to be. Shutters alone get there by and by. */
function wayTo(goal: StatusDictionary, id: RecordId): number {
  const device = getObjectById(appState(), id);
  const ways = Object.entries(goal).map(([name, value]) => {
    const report = device && reportedStatus(device, name);
    if (isSameStatus(report, value)) return 0;
    return name === "level" && report !== undefined ? Math.abs(Number(report) - Number(value)) : Infinity;
  });
  return Math.max(0, ...ways);
}

/** Whether a device that turns from its newest order does what an earlier one asked for. A shutter is bound for it. */
export function doesInstead(id: RecordId, earlier: StatusDictionary, newer: StatusDictionary): boolean {
  const wayBetween = Math.abs(Number(earlier.level) - Number(newer.level));
  return wayTo(earlier, id) === 0 || wayTo(earlier, id) + wayTo(newer, id) === wayBetween;
}

/** Watches for a while whether devices do what they were told. `hear` is told of each step toward it, or away from it. */
export function watchObedience(
  devices: readonly RecordId[],
  goal: StatusDictionary,
  hear: (id: RecordId, isObeying: boolean) => void = () => undefined,
): Proof {
  const ways = new Map(devices.map((id) => [id, wayTo(goal, id)]));
  // A shutter that is there may be passing, but for its ends.
  const mayPass = "level" in goal && Number(goal.level) % 100 !== 0;
  /** Those who have come nearer, or were there already, whatever others have told them since. */
  const obedient = new Set(devices.filter((id) => ways.get(id) === 0 && !mayPass));
  let isDoubtful = false;
  const stop = appStore().subscribe(() => {
    for (const [id, before] of ways) {
      const way = wayTo(goal, id);
      ways.set(id, way);
      if (way === before) continue;
      if (way < before) obedient.add(id);
      else if (isDoubtful) obedient.delete(id);
      hear(id, way < before);
    }
  });
  pause(2 * USUAL_ARRIVAL).then(stop);
  return {
    devices,
    missing: () => devices.filter((id) => !obedient.has(id) && wayTo(goal, id) > 0),
    startOver() {
      isDoubtful = true;
      obedient.clear();
    },
  };
}
