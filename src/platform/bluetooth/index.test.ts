import { hasServicesEnabledAsync } from "expo-location";
import { Platform } from "react-native";
import BleManager from "react-native-ble-manager";
import { permissions } from "../permissions";

/** The boards to which this app has a link of its own. */
const mockLinked = new Set<string>();

jest.unmock("./index");
jest.mock("react-native-ble-manager", () => ({
  __esModule: true,
  ...jest.requireActual("react-native-ble-manager/src/types"),
  default: {
    start: jest.fn(async () => undefined),
    onDidUpdateState: jest.fn(),
    getConnectedPeripherals: jest.fn(async () => [{ id: "C4" }]),
    connect: async (id: string) => void mockLinked.add(id),
    retrieveServices: async (id: string) =>
      mockLinked.has(id) ? { id } : Promise.reject("Peripheral not connected"),
  },
}));

jest.mock("expo-location", () => ({ hasServicesEnabledAsync: jest.fn() }));

const { bluetooth } = jest.requireActual<typeof import("./index")>("./index");

test("only another state of the phone's Bluetooth is news: it is told whenever somebody asks for it", async () => {
  await bluetooth.start({});
  const [tell] = jest.mocked(BleManager.onDidUpdateState).mock.lastCall ?? [];
  const heard = jest.fn();
  bluetooth.subscribe("adapterState", ({ state }) => heard(state));
  for (const state of ["on", "on", "off", "on"]) tell?.({ state } as never);
  expect(heard.mock.calls).toEqual([["on"], ["off"], ["on"]]);
});

test.each([
  [30, false, true],
  [30, true, false],
  [31, false, false],
])("on version %i, location on: %s, a search needs it: %s", async (version, isOn, isNeeded) => {
  jest.spyOn(Platform, "Version", "get").mockReturnValue(version);
  jest.mocked(hasServicesEnabledAsync).mockResolvedValue(isOn);
  expect(await bluetooth.needsLocation()).toBe(isNeeded);
});

test("an Android that would end the app for it isn't asked for connected boards", async () => {
  expect([await bluetooth.isConnected("C4"), await bluetooth.isConnected("C5")]).toEqual([true, false]);
  jest.mocked(BleManager.getConnectedPeripherals).mockRejectedValue(new Error("SecurityException"));
  jest.mocked(permissions.check).mockResolvedValueOnce(false);
  expect(await bluetooth.isConnected("C4")).toBe(false);
});

test("a board answers to which another app has a link", async () => {
  expect(await bluetooth.retrieveServices("C4")).toEqual({ id: "C4", services: [], characteristics: [] });
});
