import type { BluetoothCentral } from "@/platform/bluetooth/types";
import { BoardLink } from "./BoardLink";
import { stringToByte } from "./boardText";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const BOARD = { id: "C4", name: "QVN-438101_12AB" };
const model = { service: "s", characteristic: "b000", properties: { Read: "Read" } };

/** A board to which the first connections fail at once. */
function createLink(failures: number) {
  const board = { attempts: 0, isLinked: false };
  const central = {
    isConnected: async () => board.isLinked,
    async connect() {
      board.attempts += 1;
      if (board.attempts <= failures) throw new Error("Device disconnected");
      board.isLinked = true;
    },
    async disconnect() {
      board.isLinked = false;
    },
    retrieveServices: async () => ({ characteristics: [model] }),
    read: async () => stringToByte("QVN-438101"),
  };
  const onUnreachable = jest.fn();
  const link = new BoardLink({
    central: central as unknown as BluetoothCentral,
    identify: async ({ id }) => id,
    onConnected: () => undefined,
    onUnreachable,
  });
  link.setBoard(BOARD);
  return { board, link, onUnreachable };
}

test("a healthy board is reached although the first connection fails; of any other the user hears within 10 s", async () => {
  const healthy = createLink(1);
  const absent = createLink(Number.POSITIVE_INFINITY);
  const reached = Promise.all([healthy.link.connect(), absent.link.connect()]);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await reached).toEqual([{ b000: model }, false]);
  expect([healthy, absent].map(({ onUnreachable }) => onUnreachable.mock.calls.length)).toEqual([0, 1]);
});

test.each([
  ["at once", 400],
  ["a moment later", 1000],
])(
  "a user who leaves before the second attempt, and comes back %s, gets a link that lasts",
  async (_, time) => {
    const { board, link, onUnreachable } = createLink(1);
    const left = link.connect();
    await jest.advanceTimersByTimeAsync(500);
    await link.disconnect();
    await jest.advanceTimersByTimeAsync(time);
    expect(board.attempts).toBe(1);
    // The first page's attempt still ends meanwhile.
    const again = link.connect();
    await jest.advanceTimersByTimeAsync(10_000);
    expect([await left, await again]).toEqual([false, { b000: model }]);
    expect(board).toEqual({ attempts: 2, isLinked: true });
    expect(onUnreachable).not.toHaveBeenCalled();
  },
);
