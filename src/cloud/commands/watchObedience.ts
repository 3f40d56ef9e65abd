import type { RecordId, StatusDictionary } from "@/records/types";
import { appState, appStore } from "@/store/appStore";
import { isSameStatus, reportedStatus } from "@/store/reducers/wishes";
import { getObjectById } from "@/store/selectors";
import { pause } from "@/timing";
import { LONGEST_WAY } from "./sendInTurn";
import type { Proof } from "./sendOnce";

/** By now a shutter stands where it was told to go. */
const ARRIVAL = 30_000;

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

/** Watches for a while whether devices do what they were told. `oppose` hears of one that moves against it. */
export function watchObedience(
  devices: readonly RecordId[],
  goal: StatusDictionary,
  oppose: (id: RecordId) => void = () => undefined,
): Proof {
  const ways = new Map(devices.map((id) => [id, wayTo(goal, id)]));
  /**
   * Those who have come nearer, or were there already, whatever others have told them since. A shutter that is there may
   * still be passing.
   */
  const obedient = new Set(devices.filter((id) => ways.get(id) === 0 && !("level" in goal)));
  let isDoubtful = false;
  const stop = appStore().subscribe(() => {
    for (const [id, before] of ways) {
      const way = wayTo(goal, id);
      ways.set(id, way);
      if (way < before) obedient.add(id);
      if (way <= before) continue;
      if (isDoubtful) obedient.delete(id);
      oppose(id);
    }
  });
  // A late order may have stopped it on its way.
  pause(ARRIVAL).then(() => {
    for (const [id, way] of ways) if (way > 0) oppose(id);
  });
  pause(2 * LONGEST_WAY).then(stop);
  return {
    devices,
    missing: () => devices.filter((id) => !obedient.has(id) && wayTo(goal, id) > 0),
    startOver() {
      isDoubtful = true;
      obedient.clear();
    },
  };
}
