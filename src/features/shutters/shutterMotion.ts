import { Api } from "@/cloud/Api";
import { reachedBy } from "@/cloud/commands/recipients";
import type { RecordId } from "@/records/types";
import { appState } from "@/store/appStore";
import { reportedStatus } from "@/store/reducers/wishes";
import { getObjectById } from "@/store/selectors";

/** By now a curtain has reached the level that it was sent to. */
const LONGEST_JOURNEY = 30_000;
/** On its way it tells its level more often. */
const SILENCE = 3000;

/** What says that a shutter may be on its way: none tells that itself. */
interface Sign {
  at: number;
  /** Where it was sent by this phone. */
  to?: number;
  /** The level that it told last. */
  told?: string;
}

const signs = new Map<RecordId, Sign>();

Api.listenToReports((id, name, value) => {
  if (name === "level" && signs.get(id)?.told !== value)
    signs.set(id, { ...signs.get(id), at: Date.now(), told: value });
});

/** A shutter, or a group of them, was told to go there. */
export function noteJourney(id: RecordId, to: number) {
  for (const device of reachedBy(id)) signs.set(device, { ...signs.get(device), at: Date.now(), to });
}

export function isOnItsWay(id: RecordId): boolean {
  const sign = signs.get(id);
  const device = getObjectById(appState(), id);
  if (!sign || !device) return false;
  const silence = Date.now() - sign.at;
  const level = Number(reportedStatus(device, "level"));
  return sign.to === undefined
    ? silence < SILENCE
    : silence < LONGEST_JOURNEY && Math.abs(level - sign.to) > 1;
}
