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
    "a closing fault and its cause make one message",
    [
      [0, "11"],
      [500, "61"],
    ],
    ["61+11"],
  ],
  [
    "late in the window too",
    [
      [0, "11"],
      [1900, "63"],
    ],
    ["63+11"],
  ],
  [
    "even when the fault comes first",
    [
      [0, "63"],
      [500, "11"],
    ],
    ["63+11"],
  ],
  [
    "others make two",
    [
      [0, "28"],
      [500, "63"],
    ],
    ["63", "28"],
  ],
  [
    "after the window they make two",
    [
      [0, "11"],
      [2100, "61"],
    ],
    ["11", "61"],
  ],
  [
    "of two gates they make two",
    [
      [0, "11"],
      [500, "61", "2"],
    ],
    ["61", "11"],
  ],
  [
    "none is lost",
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
