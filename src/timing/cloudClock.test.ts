import { buildTaskDate } from "@/device/tasks/date";
import { calendarPhrase } from "@/i18n/calendarPhrase";
import { cloudNow, noteCloudTime } from ".";

const DATE = "Mon, 04 Mar 2030 12:00:00 GMT";

test("the cloud's time runs on evenly, though answers are dated only to the second and may come late", () => {
  jest.useFakeTimers();
  const timeAfterAnswer = (askedAt: number, now: number) => {
    jest.setSystemTime(Date.parse(DATE) + now);
    noteCloudTime(DATE, Date.parse(DATE) + askedAt);
    return cloudNow() - Date.parse(DATE);
  };
  expect([timeAfterAnswer(0, 10), timeAfterAnswer(900, 950), timeAfterAnswer(960, 5000)]).toEqual([
    10, 950, 5000,
  ]);
  // The phone's clock was put an hour ahead: the time is taken anew from the date, plus the second that it may lack.
  expect(timeAfterAnswer(3_600_000, 3_608_000)).toBe(1000);
  jest.useRealTimers();
});

test("a phone whose clock is days behind goes by the cloud's clock", () => {
  noteCloudTime(DATE, Date.now());
  expect(calendarPhrase(cloudNow(), "en")).toMatch(/^today at/);
  expect(buildTaskDate("7:30", [])).toBe("203003040730");
});
