import { createInstance } from "i18next";
import { initReactI18next } from "react-i18next";
import { locale } from "@/platform/locale";
import { registrations } from "./registrations";
import { mergeRegistrations } from "./resources";
import { textFormat, wholeMissingKey } from "./textFormat";

export const i18n = createInstance();

i18n
  .use(initReactI18next)
  .use(textFormat(i18n))
  .use(wholeMissingKey)
  .init({
    lng: locale.preferred().languageCode,
    fallbackLng: "en",
    resources: mergeRegistrations(registrations),
    // Plural forms live under the key and "_plural".
    compatibilityJSON: "v3",
    keySeparator: false,
    nsSeparator: ":",
    interpolation: { escapeValue: false },
    postProcess: [wholeMissingKey.name],
    postProcessPassResolved: true,
    // Everything is at hand: no screen may wait for its texts.
    initImmediate: false,
    react: { useSuspense: false },
  });
