import { dateLocale } from "./dateLocale";

/** Lists of days begin with Monday in every language of the app. */
const MONDAY_FIRST = [1, 2, 3, 4, 5, 6, 0] as const;

const namesOf = (language: string, width: "wide" | "narrow") =>
  MONDAY_FIRST.map((day) => dateLocale(language).localize.day(day, { width, context: "standalone" }));

export const weekdayNames = (language: string) => namesOf(language, "wide");

/** One capital for each day; in Chinese its character, since all names there begin with the same one. */
export const weekdayLetters = (language: string) =>
  namesOf(language, "narrow").map((letter) => letter.toUpperCase());
