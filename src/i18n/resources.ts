import type { LanguageTexts, TextTable } from "./types";

/** A language's texts by namespace. */
export function mergeTexts({ tables }: LanguageTexts): Record<string, TextTable> {
  const merged: Record<string, TextTable> = {};
  for (const [namespace, table] of tables) {
    merged[namespace] = { ...merged[namespace], ...table };
  }
  return merged;
}

/** French has a space before these marks. A line must not break there: the next one would begin with a lone "?". */
export function keepMarksWithWords(table: TextTable = {}): TextTable {
  const texts = Object.entries(table).map(([key, text]) => [key, text.replace(/ (?=[?!:;»])/g, "\u00a0")]);
  return Object.fromEntries(texts);
}
