import type { BluetoothCentral } from "@/platform/bluetooth/types";
import { BoardLink, pageLinks } from "./BoardLink";
import { stringToByte } from "./boardText";
import { identifierOnIos } from "./iosIdentity";

const BOARD = { id: "C4:5B:BE:10:12:AB", name: "QVN-438101_12AB" };
/** The board of the household's other gate, as the iPhone knows it. */
const OTHER = { id: "77A1", name: "QVN-438101_56EF" };
const texts: Record<string, string> = { b000: "QVN-438101", b051: "C4:5B:BE:30:56:EF" };

const other = { isFar: false, isLinked: false, giveUp: (): void => undefined };
let scan: ReturnType<typeof setTimeout>;
const listeners: Record<string, (detail?: object) => void> = {};
const central = {
  subscribe(event: string, listener: () => void) {
    listeners[event] = listener;
    return () => delete listeners[event];
  },
  async scan(seconds: number) {
    scan = setTimeout(() => listeners.scanStopped?.(), seconds * 1000);
  },
  stopScan: async () => clearTimeout(scan),
  isConnected: async () => other.isLinked,
  async connect() {
    if (other.isFar) await new Promise<void>((_, reject) => Object.assign(other, { giveUp: reject }));
    other.isLinked = true;
  },
  async disconnect() {
    other.isLinked = false;
    other.giveUp();
  },
  retrieveServices: async () => ({
    characteristics: Object.keys(texts).map((characteristic) => ({ characteristic, properties: {} })),
  }),
  read: async (_id: string, _service: string, code: string) => stringToByte(texts[code] ?? ""),
} as unknown as BluetoothCentral;

const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("a search ends with its page, even while it reaches for a far board: the next page hears of a missing gate in 8 s", async () => {
  other.isFar = true;
  let isOpen = true;
  identifierOnIos(central, BOARD, () => isOpen);
  await pass(500);
  listeners.discovered?.(OTHER);
  await pass(500);
  isOpen = false;
  const answer = jest.fn();
  identifierOnIos(central, BOARD, () => true).then(answer);
  await pass(8000);
  expect(answer.mock.calls).toEqual([[undefined]]);
});

test("a search lets go of another gate's board, unless that gate's page has been opened meanwhile", async () => {
  other.isFar = false;
  const page = new BoardLink({
    central,
    identify: async () => OTHER.id,
    onConnected: () => undefined,
    onUnreachable: () => undefined,
  });
  page.setBoard(OTHER);
  pageLinks.add(page);
  for (const isOpened of [false, true]) {
    identifierOnIos(central, BOARD, () => true);
    await pass(0);
    listeners.discovered?.(OTHER);
    await pass(300);
    if (isOpened) page.connect();
    await pass(10_000);
    expect(other.isLinked).toBe(isOpened);
  }
});
