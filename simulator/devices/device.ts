import type { Home } from "../world/home";
import type { HomeRecord } from "../world/records";

const motions = new WeakMap<HomeRecord, Map<string, () => void>>();

/** A simulated device, as the code that plays its kind reads and drives it. */
export class Device {
  constructor(
    readonly record: HomeRecord,
    readonly home: Home,
  ) {}

  get(status: string): string | undefined {
    return this.record.statuses.get(status)?.value;
  }

  report(statuses: Record<string, string>): void {
    for (const [name, value] of Object.entries(statuses)) this.home.report(this.record, name, value);
  }

  /** Tells these statuses once more. */
  repeat(names: readonly string[]): void {
    for (const name of names) this.report({ [name]: this.get(name) ?? "" });
  }

  /** Calls `then` after the delay. A new motion of the same part of the device ends the one under way. */
  move(delay: number, then: () => void, part = "all"): void {
    this.halt(part);
    const pending = motions.get(this.record) ?? new Map<string, () => void>();
    motions.set(this.record, pending);
    const cancel = this.home.clock.after(delay, () => {
      pending.delete(part);
      if (this.home.records.get(this.record.id) === this.record) then();
    });
    pending.set(part, cancel);
  }

  halt(part = "all"): void {
    motions.get(this.record)?.get(part)?.();
    motions.get(this.record)?.delete(part);
  }
}
