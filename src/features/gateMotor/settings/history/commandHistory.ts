import { type GateCommand, readHistory } from "@/records/gateHistory";
import type { StoredObject } from "@/records/types";

/** An entry that can't be read hides no other. */
const isCommand = (entry: Partial<GateCommand>): entry is GateCommand =>
  typeof entry.cmd === "string" && typeof entry.src === "string" && Number.isFinite(entry.time);

const parse = (history: unknown) => readHistory(history).filter(isCommand);

const newest = (history: GateCommand[]) => Math.max(0, ...history.map(({ time }) => time));

/** A record comes with the history of its day; its status goes on with each command. */
export function commandHistory(record: StoredObject | undefined): GateCommand[] {
  const delivered = parse(record?.commands_history);
  const reported = parse(record?.statusDictionary?.__json_commands_history);
  return newest(reported) > newest(delivered) ? reported : delivered;
}
