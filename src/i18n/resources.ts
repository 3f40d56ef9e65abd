import type { LanguageTexts, TextTable } from "./types";

/** Lays a language's tables over one another, later texts over earlier ones. */
export function mergeTexts({ tables, completions }: LanguageTexts): Record<string, TextTable> {
  const merged: Record<string, TextTable> = {};
  for (const [namespace, table] of [...tables, ...Object.entries(completions)]) {
    merged[namespace] = { ...merged[namespace], ...table };
  }
  return merged;
}
