/** What a look-up is called with: the values of its placeholders, `count`, `formatParams`. */
export type TextValues = Readonly<Record<string, unknown>>;

const PLACEHOLDER = /\{\{-?\s*([^{}]+?)\s*\}\}/g;
/** A reference, or a placeholder outside of one. */
const REFERENCE_OR_PLACEHOLDER = /\$t\(([^()]+)\)|\{\{[^{}]+\}\}/g;

export interface TextServices {
  language: string;
  /** Looks up the key of a reference. */
  lookUp(key: string): string;
  format(value: unknown, format: string, language: string, options: TextValues): string;
}

function fillPlaceholders(text: string, values: TextValues, { format, language }: TextServices): string {
  return text.replace(PLACEHOLDER, (_, content: string) => {
    const [name = "", ...formats] = content.split(",").map((part) => part.trim());
    const value = values[name];
    if (value === undefined || value === null) return "";
    if (formats.length === 0) return String(value);
    return format(value, formats.join(), language, { ...values, interpolationkey: name });
  });
}

/**
 * Fills the placeholders and references that the text itself holds. What a value brings along stays as it is,
 * so a Wi-Fi network named "$t(APP_NAME)" shows under its own name. A value may fill the key of a reference.
 */
export function fillText(text: string, values: TextValues, services: TextServices): string {
  return text.replace(REFERENCE_OR_PLACEHOLDER, (part: string, key: string | undefined) =>
    key === undefined
      ? fillPlaceholders(part, values, services)
      : services.lookUp(fillPlaceholders(key, values, services)),
  );
}
