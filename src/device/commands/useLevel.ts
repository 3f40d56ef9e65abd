import { useRef, useState } from "react";
import { reachedBy } from "@/cloud/commands/recipients";
import type { RecordId } from "@/records/types";
import { appState } from "@/store/appStore";
import { reportedStatus } from "@/store/reducers/wishes";
import { getObjectById } from "@/store/selectors";
import { type Level, levelOf, toldLevel } from "@/ui";
import type { ObjectView } from "../useObject";

interface LeveledDevice {
  /** The status that tells the level. */
  status: string;
  /** Has a device, or a group, go there. */
  send: (id: RecordId, level: number, isUrgent: boolean) => unknown;
  /** Whether a device is on its way: it stops where its thumb is touched. */
  isMoving?: (id: RecordId) => boolean;
}

/**
 * A device's level under the user's finger. A slide begins with the level that each device has, and ends with the one
 * that was chosen; a mere touch changes nothing. While the thumb is held, reports don't move it: another level would be
 * sent than the one chosen.
 */
export function useLevel(
  { itemId, statuses }: Pick<ObjectView, "itemId" | "statuses">,
  { status, send, isMoving = () => false }: LeveledDevice,
): Level {
  const [held, setHeld] = useState<number>();
  const told = useRef<readonly RecordId[]>([]);
  const level = held ?? levelOf(statuses?.[status]);

  /** Has devices stay where they are, as far as that is known. */
  const keep = (ids: readonly RecordId[]) => {
    told.current = [...told.current, ...ids];
    for (const id of ids) {
      const device = getObjectById(appState(), id);
      const own = device && toldLevel(reportedStatus(device, status));
      if (device?.connected !== false && own !== undefined) send(id, own, true);
    }
  };
  const devices = reachedBy(itemId);
  return {
    level,
    hold() {
      told.current = [];
      keep(devices.filter(isMoving));
      setHeld(level);
    },
    slide(next) {
      keep(devices.filter((id) => !told.current.includes(id)));
      setHeld(next);
    },
    release(chosen) {
      setHeld(undefined);
      if (chosen !== undefined) send(itemId, chosen, false);
    },
  };
}
