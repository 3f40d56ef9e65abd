import { buildTaskDate } from "@/device/tasks/date";
import { calendarPhrase } from "@/i18n/calendarPhrase";
import { cloudNow, noteCloudTime } from ".";

test("a phone whose clock is days behind goes by the cloud's", () => {
  noteCloudTime("Mon, 04 Mar 2030 12:00:00 GMT");
  expect(calendarPhrase(cloudNow(), "en")).toMatch(/^today at/);
  expect(buildTaskDate("7:30", [])).toBe("203003040730");
});
