import { emptyMap } from "@/records/serverMap";
import type { RecordId, StatusDictionary } from "@/records/types";
import { plainAction } from "@/store/actions";
import type { RootState } from "@/store/state";

const FLUSH_DELAY = 250;

interface Pending {
  statuses: StatusDictionary;
  timer: ReturnType<typeof setTimeout>;
}

/** Servers send texts where screens store numbers and booleans: "21" is 21, and "1" is true. */
function isSameStatus(stored: StatusDictionary[string], incoming: StatusDictionary[string]): boolean {
  if (stored == null || incoming == null) return false;
  return typeof stored === typeof incoming ? stored === incoming : Number(stored) === Number(incoming);
}

/** Gathers a device's status changes until it has been quiet for a moment, then hands them on as one update. */
export function createStatusDebounce(getState: () => RootState, next: (action: unknown) => unknown) {
  const pendingById = new Map<RecordId, Pending>();

  function flush(objectId: RecordId, value: StatusDictionary) {
    pendingById.delete(objectId);
    next(plainAction("DEBOUNCED_UPDATE", { objectId, value }));
  }

  return (objectId: RecordId, statusName: string, value: string) => {
    const pending = pendingById.get(objectId);
    const stored = getState().objects.entities.objects.get(objectId)?.statusDictionary[statusName];
    const replacesPending = pending !== undefined && statusName in pending.statuses;
    if (!replacesPending && isSameStatus(stored, value)) return;

    const statuses = pending?.statuses ?? emptyMap();
    statuses[statusName] = value;
    clearTimeout(pending?.timer);
    const timer = setTimeout(flush, FLUSH_DELAY, objectId, statuses);
    pendingById.set(objectId, { statuses, timer });
  };
}
