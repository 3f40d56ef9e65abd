import { i18n } from "@/i18n";
import { getTitleDate } from "./getTitleDate";

test.each([
  ["a day long ago", "Tuesday 5 March", "en", "2024-03-05", undefined],
  ["the present day", "Today", "en", "2026-12-25", undefined],
  ["the day before, in French,", "Hier", "fr", "2026-12-24", undefined],
  ["a time of the present day", "Friday 25 December 14:07:09", "en", "2026-12-25 14:07:09", "HH:mm:ss"],
  ["a name without a date", "", "en", "photo", undefined],
])("%s is titled %j", async (_, title, language, date, timePattern) => {
  jest.useFakeTimers({ now: new Date(2026, 11, 25, 12), doNotFake: ["setTimeout", "nextTick"] });
  await i18n.changeLanguage(language);
  expect(getTitleDate(date, timePattern)).toBe(title);
});
