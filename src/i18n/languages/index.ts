import type { Language, LanguageTexts } from "../types";

/** English is always at hand, for what another language lacks. The others come when a phone speaks them. */
export const languageLoaders: Record<
  Exclude<Language, "en"> | "zh",
  () => Promise<{ texts: LanguageTexts }>
> = {
  fr: () => import("./fr"),
  it: () => import("./it"),
  de: () => import("./de"),
  es: () => import("./es"),
  nl: () => import("./nl"),
  pt: () => import("./pt"),
  zh: () => import("./zh"),
};
