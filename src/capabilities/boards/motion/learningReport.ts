import { isReadable } from "../link/boardText";

export type LearningReport = "learnt" | "failed" | { phase: string } | undefined;

/** What a board's status tells about its run, as "autolearn_2/4". Other texts tell nothing. */
export function readStatus(status: string): LearningReport {
  if (status === "autolearn_ok") return "learnt";
  if (status === "autolearn_failed") return "failed";
  const phase = isReadable(status) ? status.at(-3) : undefined;
  return phase && /\d/.test(phase) ? { phase } : undefined;
}

export const isLearning = (status: string) => typeof readStatus(status) === "object";

export type Way = "learning" | "opening" | "closing";

const atRest = /^(on|open|closed?|half-open|middle_.*|autolearn_(ok|failed))$/i;

/** What a board's text says of its gate. Only words that are known to say so tell that nothing moves. */
export function readWay(text: string): Way | "still" | undefined {
  if (isLearning(text)) return "learning";
  if (text === "opening" || text === "closing") return text;
  return atRest.test(text) ? "still" : undefined;
}

/** The board's code for "see my history". */
const SELF_LEARNING_FAILED = 72;

function causeOf(history: string): number | string | undefined {
  try {
    const entries = JSON.parse(history);
    return Array.isArray(entries) ? entries[1]?.code : undefined;
  } catch {
    return undefined;
  }
}

/** The fault that ended a run; none where the board names none, or isn't heard. */
export function faultOf(boardError: string, history: string): number | string | undefined {
  const code = Number(boardError);
  if (code === 0 || !isReadable(boardError)) return undefined;
  return code === SELF_LEARNING_FAILED ? (causeOf(history) ?? code) : boardError;
}
