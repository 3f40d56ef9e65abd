import type { Locale } from "date-fns";
import { enGB } from "date-fns/locale/en-GB";

const locales: Record<string, Locale | undefined> = {};

/** Called when a language's texts arrive, which bring along how it writes dates. */
export function learnDates(language: string, locale: Locale | undefined) {
  locales[language] = locale;
}

/** How dates are written in a language of the app. English follows British habits: days before months, weeks from Monday. */
export const dateLocale = (language: string): Locale => locales[language.slice(0, 2)] ?? enGB;
