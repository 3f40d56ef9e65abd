import { getLocales } from "expo-localization";
import type { LocaleReader } from "./types";

export const locale: LocaleReader = {
  preferred() {
    const [first] = getLocales();
    return { languageCode: first?.languageCode || "en", countryCode: first?.regionCode ?? "" };
  },
  announce() {},
};
