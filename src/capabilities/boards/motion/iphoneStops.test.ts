import { setPhoneOS } from "@/platform/phoneOS";
import { byteToString } from "../link/boardText";
import { GateMotion } from "./GateMotion";

const BOARD = "5D0C";
const CONNECTING = 300;
const CLOSING = 100;

/** A board, and the Bluetooth library of the iPhone beside it. */
const mockIphone = {
  isInReach: true,
  isLinked: false,
  isSought: false,
  /** The services have to be asked for anew over each link. */
  hasServices: false,
  arrived: [] as string[],
  waiting: [] as { resolve(): void; reject(reason: string): void }[],
  onDisconnect: [] as ((lost: { peripheral: string }) => void)[],
  link() {
    if (!this.isInReach || !this.isSought) return;
    this.isLinked = true;
    for (const { resolve } of this.waiting.splice(0)) resolve();
  },
  /** The library tells it to all who are waiting for a connection, whichever link has ended. */
  tellEnd() {
    for (const { reject } of this.waiting.splice(0)) reject("Peripheral did disconnect");
    for (const listener of this.onDisconnect) listener({ peripheral: BOARD });
  },
};

const alone = { isSought: false, isLinked: false, hasServices: false };

const mockLibrary = {
  onDisconnectPeripheral: (listener: () => void) => mockIphone.onDisconnect.push(listener),
  connect: () =>
    new Promise<void>((resolve, reject) => {
      mockIphone.waiting.push({ resolve, reject });
      mockIphone.isSought = true;
      setTimeout(() => mockIphone.link(), CONNECTING);
    }),
  /** Resolves before the link has ended. */
  async disconnect() {
    if (mockIphone.isSought) setTimeout(() => mockIphone.tellEnd(), CLOSING);
    Object.assign(mockIphone, alone);
  },
  async retrieveServices() {
    if (!mockIphone.isLinked) throw "Peripheral not found or not connected";
    mockIphone.hasServices = true;
    return {};
  },
  async write(...[, , , bytes]: [string, string, string, number[]]) {
    if (!mockIphone.hasServices) throw "Could not find service";
    mockIphone.arrived.push(byteToString(bytes));
  },
};

jest.mock("react-native-ble-manager", () => ({
  ...jest.requireActual("react-native-ble-manager/src/types"),
  __esModule: true,
  default: mockLibrary,
}));
const { bluetooth } = jest.requireActual<typeof import("@/platform/bluetooth")>("@/platform/bluetooth");

beforeEach(() => {
  jest.useFakeTimers();
  setPhoneOS("ios");
});
afterEach(() => {
  jest.useRealTimers();
  setPhoneOS("android");
});

test.each([
  ["comes back into reach: its leaf is stopped", 15_000, ["open", "stop"]],
  ["stays away: the iPhone no longer looks for it once the leaf must have arrived", 90_000, ["open"]],
])("an iPhone loses a gate's board, which %s", async (_, absence, arrived) => {
  Object.assign(mockIphone, { isInReach: true, arrived: [] });
  const motion = new GateMotion(bluetooth);
  const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);
  const connecting = motion.central.connect(BOARD);
  await pass(CONNECTING);
  await connecting;
  await motion.central.retrieveServices(BOARD);
  const order = { service: "s", characteristic: "drive", value: "open" };
  await motion.order(BOARD, order, { ...order, value: "stop", until: Date.now() + 60_000 });

  Object.assign(mockIphone, { ...alone, isInReach: false });
  mockIphone.tellEnd();
  await pass(absence);
  mockIphone.isInReach = true;
  mockIphone.link();
  await pass(10_000);
  expect(mockIphone.arrived).toEqual(arrived);
  expect(mockIphone.isSought).toBe(arrived.includes("stop"));
});
