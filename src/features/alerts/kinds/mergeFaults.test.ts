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
    "a closing fault and its cause make one message even 1.9 s apart",
    [
      [0, "11"],
      [1900, "63"],
    ],
    ["63+11"],
  ],
  [
    "a closing fault and its cause make one message even if the cause comes second",
    [
      [0, "63"],
      [500, "11"],
    ],
    ["63+11"],
  ],
  [
    "a closing fault and an unrelated fault make two messages",
    [
      [0, "28"],
      [500, "63"],
    ],
    ["63", "28"],
  ],
  [
    "a closing fault and its cause make two messages if they come 2.1 s apart",
    [
      [0, "11"],
      [2100, "61"],
    ],
    ["11", "61"],
  ],
  [
    "a closing fault and its cause make two messages if they come from two gates",
    [
      [0, "11"],
      [500, "61", "2"],
    ],
    ["61", "11"],
  ],
  [
    "a second closing fault makes a message of its own",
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
