import { toRecordId } from "@/records/recordId";
import type { AnyId, RecordId, Resource, ServerObject } from "@/records/types";
import type { AppAction } from "@/store/actions";

/** What was told of the home while a full load was on its way, which may have been read before. */
class Arrivals {
  private readonly records = new Map<RecordId, ServerObject>();
  private readonly deleted = new Set<RecordId>();
  private readonly statuses = new Map<RecordId, Map<string, string>>();
  private readonly connected = new Map<RecordId, boolean>();
  /** Reports of devices that the store doesn't know yet: the first load brings them. */
  readonly early: AppAction[] = [];

  keepRecord(record: ServerObject) {
    const id = toRecordId(record.id);
    if (id === undefined) return;
    this.records.set(id, record);
    this.deleted.delete(id);
    this.statuses.delete(id);
    this.connected.delete(id);
  }

  keepDeletion(id: RecordId) {
    this.records.delete(id);
    this.deleted.add(id);
  }

  keepStatus(id: RecordId, name: string, value: string) {
    const statuses = this.statuses.get(id) ?? new Map();
    this.statuses.set(id, statuses.set(name, value));
  }

  keepConnection(id: RecordId, isConnected: boolean) {
    this.connected.set(id, isConnected);
  }

  /** The loaded records as they are by now. */
  bringUpToDate(loaded: ServerObject[]): ServerObject[] {
    const { records, deleted, statuses, connected } = this;
    if (records.size + deleted.size + statuses.size + connected.size === 0) return loaded;
    const others = loaded.filter(({ id }) => !records.has(Number(id)) && !deleted.has(Number(id)));
    return [...others, ...records.values()].map((record) => {
      const id = Number(record.id);
      const reported = [...(statuses.get(id) ?? [])].map(([name, value]) => ({ name, value }));
      const isConnected = connected.get(id);
      if (!reported.length && isConnected === undefined) return record;
      return {
        ...record,
        ...(isConnected !== undefined && { connected: isConnected }),
        // Of two values of a status the later one counts.
        statuses: [...(record.statuses ?? []), ...reported],
      };
    });
  }
}

const watches = new Set<Arrivals>();
/** Ids are given once: an answer from before its deletion doesn't bring a record back. */
const gone = new Set<RecordId>();

type ReportListener = (id: RecordId, name: string, value: string) => void;

const listeners = new Set<ReportListener>();

/** Hears each report of a device as it comes, also one that is true for a moment only. */
export function listenToReports(listener: ReportListener): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Keeps what arrives from now on, for the load that has just been asked for. */
export function watchArrivals() {
  const arrivals = new Arrivals();
  watches.add(arrivals);
  return {
    bringUpToDate: (loaded: ServerObject[]) => arrivals.bringUpToDate(loaded),
    early: arrivals.early,
    stop: () => watches.delete(arrivals),
  };
}

export const arrivals = {
  records(records: readonly ServerObject[]) {
    for (const watch of watches) for (const record of records) watch.keepRecord(record);
  },
  deletion(objectId: AnyId) {
    const id = toRecordId(objectId);
    if (id !== undefined) for (const watch of watches) watch.keepDeletion(id);
  },
  keepGone: (objectId: AnyId) => gone.add(Number(objectId)),
  forgetGone: () => gone.clear(),
  isGone: ({ id }: { id: AnyId }) => gone.has(Number(id)),
  status(id: RecordId, name: string, value: string) {
    for (const watch of watches) watch.keepStatus(id, name, value);
    for (const listener of listeners) listener(id, name, value);
  },
  connection(id: RecordId, isConnected: boolean) {
    for (const watch of watches) watch.keepConnection(id, isConnected);
  },
  early(report: AppAction) {
    for (const watch of watches) watch.early.push(report);
  },
};

/** The records of a list, without entries that can't be read. */
export const recordsOf = (entries: readonly Partial<Resource<ServerObject>>[]): ServerObject[] =>
  entries.flatMap((entry) => (entry?.resource ? [{ ...entry.resource, uri: entry.uri }] : []));
