import type { i18n as I18n, PostProcessorModule } from "i18next";
import { fillText, type TextServices, type TextValues } from "./fillText";

interface LookUpInfo {
  resolved?: { res?: string };
}

function withoutNamespace(key: string) {
  return key.slice(key.indexOf(":") + 1);
}

/** What a text needs to fill itself; `values` are handed on to the texts that it refers to. */
export function textServices(i18n: I18n, values: TextValues): TextServices {
  const followed = (values.followed as readonly string[] | undefined) ?? [];
  return {
    language: i18n.language,
    format: (value, format, language, options) =>
      i18n.services.formatter?.format(value, format, language, options) ?? String(value),
    lookUp: (key) =>
      // A value can name the very text that it stands in.
      followed.includes(key)
        ? withoutNamespace(key)
        : i18n.t(key, { ...values, defaultValue: undefined, followed: [...followed, key] }),
  };
}

/** Takes the place of the framework's own interpolation, which looks for references in inserted values too. */
export function textFormat(i18n: I18n) {
  return {
    type: "i18nFormat" as const,
    parse(
      text: string,
      values: TextValues,
      _language: string,
      _namespace: string,
      _key: string,
      info: LookUpInfo,
    ): string {
      // A missing key and a caller's default text are shown as they came.
      if (info.resolved?.res === undefined || values.unfilled) return text;
      return fillText(text, values, textServices(i18n, values));
    },
  };
}

/** A key without text is shown without its namespace, but whole, even where it holds more colons. */
export const wholeMissingKey: PostProcessorModule = {
  type: "postProcessor",
  name: "wholeMissingKey",
  process(text, keys, options) {
    const resolved = options.i18nResolved as LookUpInfo["resolved"];
    if (resolved?.res !== undefined || options.defaultValue !== undefined) return text;
    return withoutNamespace(Array.isArray(keys) ? (keys.at(-1) ?? "") : keys);
  },
};
