import type { Locale } from "date-fns";
import { de } from "date-fns/locale/de";
import { enGB } from "date-fns/locale/en-GB";
import { es } from "date-fns/locale/es";
import { fr } from "date-fns/locale/fr";
import { it } from "date-fns/locale/it";
import { nl } from "date-fns/locale/nl";
import { pt } from "date-fns/locale/pt";
import { zhCN } from "date-fns/locale/zh-CN";

const locales: Record<string, Locale | undefined> = { de, es, fr, it, nl, pt, zh: zhCN };

/** How dates are written in a language of the app. English follows British habits: days before months, weeks from Monday. */
export const dateLocale = (language: string): Locale => locales[language.slice(0, 2)] ?? enGB;
