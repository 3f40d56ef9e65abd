import { type GateCommand, readHistory } from "@/records/gateHistory";
import type { StoredObject } from "@/records/types";

/** Entries that can't be read are left out, so that the others still show. */
const isCommand = (entry: Partial<GateCommand>): entry is GateCommand =>
  typeof entry.cmd === "string" && typeof entry.src === "string" && Number.isFinite(entry.time);

const parse = (history: unknown) => readHistory(history).filter(isCommand);

const newest = (history: GateCommand[]) => Math.max(0, ...history.map(({ time }) => time));

/**
 * Returns the newer of two lists: the record's own, as it was last loaded, or the status, which gets each new command.
 */
export function commandHistory(record: StoredObject | undefined): GateCommand[] {
  const delivered = parse(record?.commands_history);
  const reported = parse(record?.statusDictionary?.__json_commands_history);
  return newest(reported) > newest(delivered) ? reported : delivered;
}
