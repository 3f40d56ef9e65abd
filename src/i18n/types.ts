import type { Locale } from "date-fns";

export type Language = "en" | "fr" | "it" | "de" | "es" | "nl" | "pt";

/** A flat map from key to text. Keys are compared whole: a dot means nothing, a colon never occurs. */
export type TextTable = Readonly<Record<string, string>>;

/** The same keys as another table, in another language. */
export type Translated<Table extends TextTable> = Readonly<Record<keyof Table, string>>;

/** All texts of one language. */
export interface LanguageTexts {
  /** How dates are written; English has its own at hand. */
  dates?: Locale;
  /** A namespace may have several tables, and a table may serve several namespaces. */
  tables: readonly (readonly [namespace: string, table: TextTable])[];
}
