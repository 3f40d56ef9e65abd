interface PhoneLocale {
  /** Two-letter language code, without region. */
  languageCode: string;
  /** Two-letter country code, upper case. */
  countryCode: string;
}

export interface LocaleReader {
  /** The phone's first preferred locale, read afresh at each call. */
  preferred(): PhoneLocale;
}
