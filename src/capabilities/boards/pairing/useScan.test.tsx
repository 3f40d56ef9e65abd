import { act, renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import type { Presence } from "@/platform/appPresence/types";
import { type BleWizard, BleWizardContext } from "../wizard/BleWizardContext";
import { useScan } from "./useScan";

let mockTell: (state: Presence) => void;
jest.mock("@react-navigation/native", () => ({ useIsFocused: () => true }));
jest.mock("@/platform/appPresence", () => ({
  appPresence: {
    subscribe(listener: typeof mockTell) {
      mockTell = listener;
      return () => undefined;
    },
  },
}));

test.each([
  ["starts a new search if the last one found nothing", false, 2],
  ["starts no new search if the last one found a board", true, 1],
])("unlocking the phone %s", async (_, scanResult, searches) => {
  const startScan = jest.fn();
  const wizard = { startScan, scanResult, stopScanMe: jest.fn() } as unknown as BleWizard;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <BleWizardContext.Provider value={wizard}>{children}</BleWizardContext.Provider>
  );
  await renderHook(() => useScan({ canStart: true, addProduct: () => undefined }), { wrapper });
  const tell = (...states: Presence[]) =>
    act(async () => {
      for (const state of states) mockTell(state);
    });
  // The phone's own controls lie over the app for a moment.
  await tell("inactive", "active");
  expect(startScan).toHaveBeenCalledTimes(1);
  await tell("inactive", "background", "inactive", "active");
  expect(startScan).toHaveBeenCalledTimes(searches);
});
