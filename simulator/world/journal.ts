export interface JournalEntry {
  n: number;
  at: number;
  kind: "request" | "frame-in" | "frame-out" | "ble-read" | "ble-write" | "push";
  method?: string;
  path?: string;
  query?: string;
  authorization?: string;
  body?: unknown;
  status?: number;
  text?: string;
  board?: string;
  code?: string;
  value?: unknown;
}

const KEPT = 50_000;

/** All that was said between the app and its world, for tests and for the phone page. */
export class Journal {
  private entries: JournalEntry[] = [];
  private count = 0;

  write(entry: Omit<JournalEntry, "n" | "at">): void {
    this.count += 1;
    this.entries.push({ n: this.count, at: Date.now(), ...entry });
    if (this.entries.length > KEPT) this.entries.splice(0, KEPT / 10);
  }

  since(n: number): JournalEntry[] {
    return this.entries.filter((entry) => entry.n > n);
  }

  /** The count goes on: a reader who asks for the entries since a number would otherwise miss new ones. */
  clear(): void {
    this.entries = [];
  }
}
