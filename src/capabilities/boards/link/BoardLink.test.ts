import type { BluetoothCentral } from "@/platform/bluetooth/types";
import { BoardLink, pageLinks } from "./BoardLink";
import { stringToByte } from "./boardText";

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  pageLinks.clear();
  jest.useRealTimers();
});

const BOARD = { id: "C4", name: "QVN-438101_12AB" };
const model = { service: "s", characteristic: "b000", properties: { Read: "Read" } };

/** A board to which the first connections fail at once. */
function createLink(failures: number) {
  const board = { attempts: 0, isLinked: false };
  /** A phone has to ask for them over each link. */
  let hasServices = false;
  const central = {
    isConnected: async () => board.isLinked,
    async connect() {
      board.attempts += 1;
      if (board.attempts <= failures) throw new Error("Device disconnected");
      board.isLinked = true;
    },
    async disconnect() {
      board.isLinked = false;
      hasServices = false;
    },
    async retrieveServices() {
      hasServices = true;
      return { characteristics: [model] };
    },
    async read() {
      if (!hasServices) throw new Error("Could not find service");
      return stringToByte("QVN-438101");
    },
  };
  const onUnreachable = jest.fn();
  const open = (id: string) => {
    const link = new BoardLink({
      central: central as unknown as BluetoothCentral,
      identify: async () => BOARD.id,
      onConnected: () => undefined,
      onUnreachable,
    });
    link.setBoard({ ...BOARD, id });
    pageLinks.add(link);
    return link;
  };
  return { board, link: open(BOARD.id), open, onUnreachable };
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
  ["before the second attempt, and comes back at once", 1, 500, 400],
  ["before the second attempt, and comes back a moment later", 1, 500, 1000],
  ["while the board is asked what it offers, and comes back at once", 0, 300, 100],
])("a user who leaves %s, gets a link that lasts", async (_, failures, stay, absence) => {
  const { board, link, onUnreachable } = createLink(failures);
  const left = link.connect();
  await jest.advanceTimersByTimeAsync(stay);
  await link.disconnect();
  await jest.advanceTimersByTimeAsync(absence);
  expect(board.attempts).toBe(1);
  // The first page's attempt still ends meanwhile.
  const again = link.connect();
  await jest.advanceTimersByTimeAsync(10_000);
  expect([await left, await again]).toEqual([false, { b000: model }]);
  expect(board).toEqual({ attempts: 2, isLinked: true });
  expect(onUnreachable).not.toHaveBeenCalled();
});

// An iPhone's installation knows its board by the phone's identifier, the pages of the record by the address.
test.each([
  [0, 1],
  [1, 0],
])("a board is let go with the last of its pages: page %i ends before page %i", async (...ends) => {
  const { board, link, open } = createLink(0);
  const pages = [link, open("C4:5B:BE:10:12:AB")];
  await Promise.all([...pages.map((page) => page.connect()), jest.advanceTimersByTimeAsync(5000)]);
  const states = [];
  for (const end of ends) {
    await pages[end]?.disconnect();
    states.push(board.isLinked);
  }
  expect(states).toEqual([true, false]);
});
