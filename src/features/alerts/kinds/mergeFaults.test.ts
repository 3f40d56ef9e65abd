import { mergeFaults } from "./mergeFaults";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Each fault as [time, id, gate]. */
async function shownFor(faults: [time: number, errorId: string, gate?: string][]) {
  const shown: string[] = [];
  for (const [time, errorId, objectId = "1"] of faults) {
    setTimeout(() => {
      mergeFaults({ errorId, objectId }, () => undefined).then((id) => id && shown.push(id));
    }, time);
  }
  await jest.advanceTimersByTimeAsync(10_000);
  return shown;
}

test.each<[string, Parameters<typeof shownFor>[0], string[]]>([
  [
    "a closing fault joins its cause: both make one message",
    [
      [0, "11"],
      [500, "61"],
    ],
    ["61+11"],
  ],
  [
    "a closing fault joins its cause even 1.9 s later",
    [
      [0, "11"],
      [1900, "63"],
    ],
    ["63+11"],
  ],
  [
    "a closing fault that comes before its cause joins it, too",
    [
      [0, "63"],
      [500, "11"],
    ],
    ["63+11"],
  ],
  [
    "a closing fault doesn't join what can't be its cause",
    [
      [0, "28"],
      [500, "63"],
    ],
    ["63", "28"],
  ],
  [
    "a closing fault doesn't join its cause 2.1 s later",
    [
      [0, "11"],
      [2100, "61"],
    ],
    ["11", "61"],
  ],
  [
    "a closing fault doesn't join the cause at another gate",
    [
      [0, "11"],
      [500, "61", "2"],
    ],
    ["61", "11"],
  ],
  [
    "a second closing fault doesn't join the same cause",
    [
      [0, "11"],
      [100, "61"],
      [200, "61"],
    ],
    ["61", "61+11"],
  ],
])("%s", async (_, faults, shown) => {
  expect(await shownFor(faults)).toEqual(shown);
});
