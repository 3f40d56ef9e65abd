import type { HomeRecord } from "./records";

/** How long it is known what a record was, in ms. */
const MEMORY = 10_000;

interface Version {
  /** In the time of the process: servers catch up also while the home's own time stands. */
  since: number;
  /** Missing once the record was deleted. */
  record?: HomeRecord;
}

/** What the records of a home were a moment ago. */
export class Past {
  private versions = new Map<number, Version[]>();

  /** Takes these records for what they have always been. */
  begin(records: Iterable<HomeRecord>): void {
    const always = (record: HomeRecord) => ({ since: 0, record: structuredClone(record) });
    this.versions = new Map([...records].map((record) => [record.id, [always(record)]]));
  }

  keep(id: number, record?: HomeRecord): void {
    const now = Date.now();
    const known = this.versions.get(id) ?? [];
    const oldest = known.findLastIndex(({ since }) => since <= now - MEMORY);
    this.versions.set(id, [
      ...known.slice(Math.max(oldest, 0)),
      { since: now, record: structuredClone(record) },
    ]);
  }

  recordsAt(time: number): Map<number, HomeRecord> {
    const records = new Map<number, HomeRecord>();
    for (const [id, versions] of this.versions) {
      const record = versions.findLast(({ since }) => since <= time)?.record;
      if (record) records.set(id, record);
    }
    return records;
  }
}
