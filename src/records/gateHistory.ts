/** What a gate was told, by whom, and when, in seconds. */
export interface GateCommand {
  cmd: string;
  src: string;
  time: number;
}

/** A gate's history, newest first, as its record or its status has it. Entries may lack anything. */
export function readHistory(history: unknown): Partial<GateCommand>[] {
  try {
    const list = typeof history === "string" ? JSON.parse(history) : history;
    return Array.isArray(list) ? list.map(Object) : [];
  } catch {
    return [];
  }
}
