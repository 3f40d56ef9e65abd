import { useRef, useState } from "react";
import { reachedBy } from "@/cloud/commands/recipients";
import type { RecordId } from "@/records/types";
import { appState } from "@/store/appStore";
import { reportedStatus } from "@/store/reducers/wishes";
import { getObjectById } from "@/store/selectors";
import { type Level, levelOf, toldLevel } from "@/ui";
import type { ObjectView } from "../useObject";
import type { Outcome } from "./commandOf";

interface LeveledDevice {
  /** The status that tells the level. */
  status: string;
  /** Has a device, or a group, go there. */
  send: (id: RecordId, level: number, manner: Pick<Outcome, "isUrgent" | "isSilent">) => unknown;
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

  /** Has devices stay where they are. Those that stand still do so anyway: nobody need hear of them. */
  const keep = (ids: readonly RecordId[], isStill: boolean) => {
    told.current = [...told.current, ...ids];
    for (const id of ids) {
      const device = getObjectById(appState(), id);
      if (!device || device.connected === false) continue;
      // One that stands still may not have told yet what it was last set to.
      const own = toldLevel(isStill ? device.statusDictionary[status] : reportedStatus(device, status));
      if (own !== undefined) send(id, own, { isUrgent: true, isSilent: isStill });
    }
  };
  const devices = reachedBy(itemId);
  return {
    level,
    hold() {
      told.current = [];
      keep(devices.filter(isMoving), false);
      setHeld(level);
    },
    slide(next) {
      const others = devices.filter((id) => !told.current.includes(id));
      keep(others, true);
      setHeld(next);
    },
    release(chosen) {
      setHeld(undefined);
      if (chosen !== undefined) send(itemId, chosen, {});
    },
  };
}
