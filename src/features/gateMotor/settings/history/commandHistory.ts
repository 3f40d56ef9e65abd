import type { StoredObject } from "@/records/types";

/** What a gate was told, by whom, and when, in seconds. */
export interface GateCommand {
  cmd: string;
  src: string;
  time: number;
}

/** An entry that can't be read hides no other. */
const isCommand = (entry: Partial<GateCommand> | null): entry is GateCommand =>
  typeof entry?.cmd === "string" && typeof entry.src === "string" && Number.isFinite(entry.time);

function parse(history: unknown): GateCommand[] {
  try {
    const list = typeof history === "string" ? JSON.parse(history) : history;
    return Array.isArray(list) ? list.filter(isCommand) : [];
  } catch {
    return [];
  }
}

const newest = (history: GateCommand[]) => Math.max(0, ...history.map(({ time }) => time));

/** A record comes with the history of its day; its status goes on with each command. */
export function commandHistory(record: StoredObject | undefined): GateCommand[] {
  const delivered = parse(record?.commands_history);
  const reported = parse(record?.statusDictionary?.__json_commands_history);
  return newest(reported) > newest(delivered) ? reported : delivered;
}
