import { dateLocale } from "./dateLocale";

const MONDAY_FIRST = [1, 2, 3, 4, 5, 6, 0] as const;

/** The days of the week in a language of the app, Monday first. */
export const weekdayNames = (language: string): string[] =>
  MONDAY_FIRST.map((day) => dateLocale(language).localize.day(day));
