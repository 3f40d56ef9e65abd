import { emptyMap } from "@/records/serverMap";
import type { RecordId, StatusDictionary } from "@/records/types";
import { plainAction } from "@/store/actions";
import { isSameStatus, reportedStatus } from "@/store/reducers/wishes";
import { getObjectById } from "@/store/selectors";
import type { RootState } from "@/store/state";

const FLUSH_DELAY = 250;

interface Pending {
  statuses: StatusDictionary;
  timer: ReturnType<typeof setTimeout>;
}

/** Gathers a device's status changes until it has been quiet for a moment, then hands them on as one update. */
export function createStatusDebounce(getState: () => RootState, next: (action: unknown) => unknown) {
  const pendingById = new Map<RecordId, Pending>();

  function flush(objectId: RecordId, value: StatusDictionary) {
    pendingById.delete(objectId);
    next(plainAction("DEBOUNCED_UPDATE", { objectId, value }));
  }

  return function gather(objectId: RecordId, statusName: string, value: string): void {
    const pending = pendingById.get(objectId);
    // The report is compared with the device's last one, not with an open wish, which it may confirm or deny.
    const record = getObjectById(getState(), objectId);
    const stored = record && reportedStatus(record, statusName);
    const replacesPending = pending !== undefined && statusName in pending.statuses;
    // The device may have obeyed the wish and changed again at once. If only the last report came through, it would
    // seem never to have obeyed.
    if (replacesPending && record?.wishes?.[statusName] && pending.statuses[statusName] !== value) {
      clearTimeout(pending.timer);
      flush(objectId, pending.statuses);
      gather(objectId, statusName, value);
      return;
    }
    if (!replacesPending && isSameStatus(stored, value)) return;

    const statuses = pending?.statuses ?? emptyMap();
    statuses[statusName] = value;
    clearTimeout(pending?.timer);
    const timer = setTimeout(flush, FLUSH_DELAY, objectId, statuses);
    pendingById.set(objectId, { statuses, timer });
  };
}
