import { impulseOf } from "@/device/commands/impulseOf";
import { pause } from "@/timing";
import { doRecordAction, RECORD_ACTION_END_RECORDING, RECORD_ACTION_START_RECORDING } from "./commands";

jest.mock("@/device/commands/impulseOf");

const NEVER = 60_000;

test.each([
  ["once the start is confirmed", 300, [0, 100], ["start-video 0", "stop-video 300"]],
  ["at once if the start has had no answer for 3 s", NEVER, [0, 3000], ["start-video 0", "stop-video 3000"]],
  [
    "after a second, and again if the start is confirmed later",
    5000,
    [0, 100],
    ["start-video 0", "stop-video 1000", "stop-video 5000"],
  ],
  [
    "before the next recording starts",
    300,
    [0, 100, 200, 1500],
    ["start-video 0", "stop-video 300", "start-video 600", "stop-video 1500"],
  ],
])("the order to stop a recording is sent %s", async (_, answerTime, presses, orders) => {
  jest.useFakeTimers();
  const start = Date.now();
  const sent: string[] = [];
  jest.mocked(impulseOf).mockReturnValue(async (_action, fields) => {
    sent.push(`${fields?.mArgs?.[0]?.value} ${Date.now() - start}`);
    await pause(answerTime);
    return true;
  });
  for (const [index, time] of presses.entries()) {
    const action = index % 2 ? RECORD_ACTION_END_RECORDING : RECORD_ACTION_START_RECORDING;
    setTimeout(doRecordAction, time, 7, action);
  }
  await jest.advanceTimersByTimeAsync(NEVER / 2);
  expect(sent).toEqual(orders);
  await jest.advanceTimersByTimeAsync(NEVER);
});
