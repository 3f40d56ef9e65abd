import type { Device } from "./device";

type Outcome = "accepted" | "unanswered" | "rejected" | "timeout";

interface HistoryEntry {
  /** Id of the caller. */
  i: string;
  s: Outcome;
  t: string;
  /** The message that the visitor left. */
  m?: string;
}

export interface BellData {
  identities: Record<string, { n: string }>;
  history: HistoryEntry[];
  gate?: number | string;
  subscriptionInfo: Record<string, unknown>;
}

/** All who ring are this one visitor, without a name until the household gives one. */
export const VISITOR = "6b1f2d3c-visitor";

/** Returns `undefined` for other doors than door bells: they keep no history. */
export function bellDataOf({ record }: Device): BellData | undefined {
  return record.details.deviceData as BellData | undefined;
}

function note(device: Device, entry: Omit<HistoryEntry, "i" | "t">): void {
  const t = new Date(device.home.clock.now()).toISOString();
  bellDataOf(device)?.history.unshift({ i: VISITOR, t, ...entry });
  device.home.changed(device.record);
}

const waiting = new WeakSet<Device["record"]>();

export function noteVisit(device: Device): void {
  if (!bellDataOf(device)) return;
  waiting.add(device.record);
  note(device, { s: "unanswered" });
}

/** Notes how the current visit has ended. Later news about the same visit changes nothing. */
export function endVisit(device: Device, outcome: Outcome): void {
  const [latest] = bellDataOf(device)?.history ?? [];
  if (!latest || !waiting.delete(device.record)) return;
  latest.s = outcome;
  device.home.changed(device.record);
}

export function noteMessage(device: Device, message: string): void {
  if (bellDataOf(device)) note(device, { s: "unanswered", m: message });
}
