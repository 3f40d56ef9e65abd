import { callActivity } from ".";

const passed: (() => void)[] = [];
jest.mock("expo", () => ({
  requireOptionalNativeModule: () => ({ wait: () => new Promise<void>((resolve) => passed.push(resolve)) }),
}));

test("an alarm goes off on time, and only once, even while Android holds back JavaScript's timers", async () => {
  jest.useFakeTimers();
  const ring = jest.fn();
  const turnOff = callActivity.alarm(10_000, ring);
  callActivity.alarm(10_000, ring);
  turnOff();
  for (const pass of passed) pass();
  await Promise.resolve();
  expect(ring).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(10_000);
  expect(ring).toHaveBeenCalledTimes(1);
});
