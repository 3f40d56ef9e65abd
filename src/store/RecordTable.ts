import { toRecordId } from "@/records/recordId";
import { emptyMap } from "@/records/serverMap";
import type { AnyId, RecordId, StoredObject } from "@/records/types";

/**
 * The device records by id. Copying a map of 1,000 ids for each status event costs a hundred times more than
 * copying a list, so the records stand in a list, and the places in it are shared by all versions that
 * hold the same ids. A table never changes: each change returns a new one.
 */
export class RecordTable {
  static readonly empty = new RecordTable([]);

  private map?: Record<string, StoredObject>;

  private constructor(
    private readonly records: readonly StoredObject[],
    private readonly places: ReadonlyMap<RecordId, number> = new Map(
      records.map((record, place) => [record.id, place]),
    ),
  ) {}

  static of(records: readonly StoredObject[]): RecordTable {
    return new RecordTable(records);
  }

  get(id: AnyId | undefined): StoredObject | undefined {
    const place = this.placeOf(id);
    return place === undefined ? undefined : this.records[place];
  }

  /** Puts a record in the place of the one with its id, or adds it. */
  with(record: StoredObject): RecordTable {
    const place = this.placeOf(record.id);
    if (place === undefined) return new RecordTable([...this.records, record]);
    const records = this.records.slice();
    records[place] = record;
    return new RecordTable(records, this.places);
  }

  without(id: AnyId): RecordTable {
    const place = this.placeOf(id);
    return place === undefined ? this : new RecordTable(this.records.filter((_, at) => at !== place));
  }

  /** Id to record; made when first asked for. */
  toMap(): Record<string, StoredObject> {
    if (!this.map) {
      this.map = emptyMap();
      for (const record of this.records) this.map[record.id] = record;
    }
    return this.map;
  }

  private placeOf(id: AnyId | undefined): number | undefined {
    const recordId = typeof id === "number" ? id : toRecordId(id);
    return recordId === undefined ? undefined : this.places.get(recordId);
  }
}
