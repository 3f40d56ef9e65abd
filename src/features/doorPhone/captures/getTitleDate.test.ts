import { i18n } from "@/i18n";
import { getTitleDate } from "./getTitleDate";

test.each([
  ["en", "2024-03-05", undefined, "Tuesday 5 March"],
  ["en", "2026-12-25", undefined, "Today"],
  ["fr", "2026-12-24", undefined, "Hier"],
  ["en", "2026-12-25 14:07:09", "HH:mm:ss", "Friday 25 December 14:07:09"],
  ["en", "photo", undefined, ""],
])("in %s, the date %s with the time pattern %s is titled %j", async (language, date, timePattern, title) => {
  jest.useFakeTimers({ now: new Date(2026, 11, 25, 12), doNotFake: ["setTimeout", "nextTick"] });
  await i18n.changeLanguage(language);
  expect(getTitleDate(date, timePattern)).toBe(title);
});
