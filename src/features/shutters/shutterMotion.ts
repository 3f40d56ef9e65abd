import { Api } from "@/cloud/Api";
import { reachedBy } from "@/cloud/commands/recipients";
import type { RecordId } from "@/records/types";
import { appState } from "@/store/appStore";
import { reportedStatus } from "@/store/reducers/wishes";
import { getObjectById } from "@/store/selectors";

/** In ms. After this time a shutter has reached the level that it was sent to. */
const LONGEST_JOURNEY = 30_000;
/** In ms. A moving shutter reports its level more often than this. */
const SILENCE = 3000;

/** What this phone knows of a shutter's movement. No shutter reports by itself whether it moves. */
interface Sign {
  at: number;
  /** The level that this phone sent the shutter to. */
  to?: number;
  /** The level that the shutter reported last. */
  told?: string;
}

const signs = new Map<RecordId, Sign>();

Api.listenToReports((id, name, value) => {
  if (name === "level" && signs.get(id)?.told !== value)
    signs.set(id, { ...signs.get(id), at: Date.now(), told: value });
});

/** Remembers the level that this phone sends a shutter to, or a group of shutters. */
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
