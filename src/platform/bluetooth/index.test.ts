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

// The phone also reports the state whenever somebody asks for it.
test("listeners are called only when the state of the phone's Bluetooth has changed", async () => {
  await bluetooth.start({});
  const [tell] = jest.mocked(BleManager.onDidUpdateState).mock.lastCall ?? [];
  const heard = jest.fn();
  bluetooth.subscribe("adapterState", ({ state }) => heard(state));
  for (const state of ["on", "on", "off", "on"]) tell?.({ state } as never);
  expect(heard.mock.calls).toEqual([["on"], ["off"], ["on"]]);
});

test.each([
  [30, "off", "has to wait"],
  [30, "on", "can start"],
  [31, "off", "can start"],
])("on Android's API %i, with the location switched %s, a search %s", async (version, location, search) => {
  jest.spyOn(Platform, "Version", "get").mockReturnValue(version);
  jest.mocked(hasServicesEnabledAsync).mockResolvedValue(location === "on");
  expect(await bluetooth.needsLocation()).toBe(search === "has to wait");
});

test("without the Bluetooth permission, Android isn't asked for connected boards, because that would crash the app", async () => {
  expect([await bluetooth.isConnected("C4"), await bluetooth.isConnected("C5")]).toEqual([true, false]);
  jest.mocked(BleManager.getConnectedPeripherals).mockRejectedValue(new Error("SecurityException"));
  jest.mocked(permissions.check).mockResolvedValueOnce(false);
  expect(await bluetooth.isConnected("C4")).toBe(false);
});

test("a board can be used even while another app is connected to it", async () => {
  expect(await bluetooth.retrieveServices("C4")).toEqual({ id: "C4", services: [], characteristics: [] });
});
