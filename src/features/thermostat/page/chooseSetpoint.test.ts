import { commandDevice } from "@/cloud/commands/commandDevice";
import { store } from "@/cloud/store";
import type { Presence } from "@/platform/appPresence/types";
import { injectStore } from "@/store/appStore";
import { chooseMode } from "./chooseMode";
import { chooseSetpoint } from "./chooseSetpoint";

jest.mock("@/cloud/commands/commandDevice");

const mockListeners = new Set<(state: Presence) => void>();
jest.mock("@/platform/appPresence", () => ({
  appPresence: {
    subscribe(listener: () => void) {
      mockListeners.add(listener);
      return () => mockListeners.delete(listener);
    },
  },
}));

test("when the user leaves the app or chooses a mode, a setpoint that waits to be sent goes out at once", () => {
  jest.useFakeTimers();
  injectStore(store);
  const WALL = 1;
  const sent = () =>
    jest.mocked(commandDevice).mock.calls.flatMap(([{ expected = {} }]) => Object.values(expected));
  for (const setpoint of [19.5, 20]) chooseSetpoint(WALL, setpoint);
  expect(sent()).toEqual([]);
  for (const listener of mockListeners) listener("background");
  expect(sent()).toEqual([20]);
  jest.runAllTimers();
  expect(sent()).toEqual([20]);

  chooseSetpoint(WALL, 21);
  chooseMode(WALL, "off");
  expect(sent()).toEqual([20, 21, "off"]);
  jest.runAllTimers();
  expect(sent()).toEqual([20, 21, "off"]);
  jest.useRealTimers();
});
