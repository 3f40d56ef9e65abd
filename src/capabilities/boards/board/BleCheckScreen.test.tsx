import { act, fireEvent, render } from "@testing-library/react-native";
import { useEffect as mockUseEffect } from "react";
import "@/i18n";
import { links } from "@/platform/links";
import { setPhoneOS } from "@/platform/phoneOS";
import { ThemeContextProvider } from "@/theme";
import { type BleWizard, BleWizardContext } from "../wizard/BleWizardContext";
import { BleCheckScreen } from "./BleCheckScreen";

const mockNavigation = { isFocused: () => true, goBack: jest.fn() };
jest.mock("@react-navigation/native", () => ({
  ...jest.requireActual("@react-navigation/native"),
  useNavigation: () => mockNavigation,
  useIsFocused: () => true,
  useFocusEffect: (effect: () => () => void) => mockUseEffect(effect, [effect]),
}));
let mockState = "off";
const mockListeners = new Set<(detail: { state: string }) => void>();
const mockListen = (listener: (detail: { state: string }) => void) => {
  mockListeners.add(listener);
  return () => mockListeners.delete(listener);
};
jest.mock("@/platform/bluetooth", () => ({
  bluetooth: {
    adapterState: async () => mockState,
    subscribe: (_: string, listener: (detail: { state: string }) => void) => mockListen(listener),
  },
}));
jest.mock("@/platform/permissions", () => ({ permissions: { check: async () => true } }));

afterEach(() => setPhoneOS("android"));

test("while Bluetooth is off, a button opens the iPhone's settings; once it is on, the app connects to the board", async () => {
  setPhoneOS("ios");
  Object.assign(globalThis, { requestIdleCallback: setTimeout, cancelIdleCallback: clearTimeout });
  const openSettings = jest.spyOn(links, "openBluetoothSettings").mockResolvedValue();
  const initBle = jest.fn().mockResolvedValue("QVN-438101");
  const wizard = {
    initBle,
    checkDeviceBlueTooth: async () => mockState,
    enabledDeviceBluetooth: async () => mockState === "on",
    isBoardLeft: () => false,
    addListener: mockListen,
  } as unknown as BleWizard;
  const gate = { statuses: { bluetooth_mac: "C4:5B:BE:10:12:AB" } };
  const view = await render(
    <ThemeContextProvider>
      <BleWizardContext.Provider value={wizard}>
        <BleCheckScreen uBle={wizard} uObject={gate} />
      </BleWizardContext.Provider>
    </ThemeContextProvider>,
  );
  const button = await view.findByText("Turn on Bluetooth");
  await act(async () => void fireEvent.press(button));
  expect(openSettings).toHaveBeenCalled();
  expect(mockNavigation.goBack).not.toHaveBeenCalled();

  mockState = "on";
  await act(async () => {
    for (const tell of mockListeners) tell({ state: mockState });
  });
  expect(initBle).toHaveBeenCalled();
});
