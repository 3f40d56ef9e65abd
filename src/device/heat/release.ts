import { lookAfter } from "@/cloud/aims/pursueAim";
import { cloudNow } from "@/cloud/cloudClock";
import { commandDevice } from "@/cloud/commands/commandDevice";
import type { RecordId } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { heatAim, readHeat, restOf } from "./heat";

const membersOf = (id: RecordId) => {
  const members = getObjectById(appState(), id)?.components ?? [];
  return members.length ? members.map(Number) : [id];
};

async function endHeat(id: RecordId, drivenAt: number) {
  const heat = await readHeat(id);
  const rest = heat && restOf(heat, drivenAt);
  if (rest) commandDevice({ id, action: rest.action, expected: { status: rest.status } });
}

/**
 * Carries out what takes heaters from whatever drives them; `change` answers whether the cloud holds it. None of them
 * goes on heating for nobody: the phone that has ended it sees to that, and no other.
 */
export async function release(
  heaters: readonly RecordId[],
  change: () => Promise<boolean>,
): Promise<boolean> {
  const devices = heaters.flatMap(membersOf);
  // An answer may get lost, and the app be closed in between.
  for (const device of devices) lookAfter(heatAim, device, { status: "", since: 0, drivenAt: cloudNow() });
  const isDone = await change();
  if (isDone) for (const device of devices) endHeat(device, cloudNow());
  return isDone;
}
