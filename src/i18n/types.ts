export type Language = "en" | "fr" | "it" | "de" | "es" | "nl" | "pt";

/** A flat map from key to text. Keys are compared whole: a dot means nothing, a colon never occurs. */
export type TextTable = Readonly<Record<string, string>>;

/** The same keys as another table, in another language. */
export type Translated<Table extends TextTable> = Readonly<Record<keyof Table, string>>;

/** One table in each language that has it. */
export type TextsByLanguage = Readonly<Partial<Record<Language, TextTable>>>;

export interface Registration {
  namespace: string;
  texts: TextsByLanguage;
}
