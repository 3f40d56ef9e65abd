import { commandDevice } from "@/cloud/commands/commandDevice";
import { store } from "@/cloud/store";
import type { Presence } from "@/platform/appPresence/types";
import { plainAction } from "@/store/actions";
import { injectStore } from "@/store/appStore";
import { chooseMode } from "./chooseMode";
import { chooseSetpoint, sendChosenSetpoint } from "./chooseSetpoint";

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

const WALL = 1;

/** A store with a thermostat that reports these statuses. */
function hang(...statuses: { name: string; value: string }[]) {
  jest.mocked(commandDevice).mockClear();
  injectStore(store);
  const objects = [{ id: WALL, name: "Wall", statuses }];
  store.dispatch(plainAction("OBJECTS:GET", { objects, gateways: {} }));
}

test.each([
  ["setpoint", undefined],
  ["thermostat_setpoint", { setpoint: undefined }],
])("of a thermostat that reports its %s, a report of %j is awaited", (name, destination) => {
  hang({ name, value: "19" });
  chooseSetpoint(WALL, 20);
  sendChosenSetpoint(WALL);
  const [command] = jest.mocked(commandDevice).mock.calls.flat();
  expect(command).toMatchObject({ expected: { setpoint: 20 }, destination });
});

test("when the user leaves the app or chooses a mode, a setpoint that waits to be sent goes out at once", () => {
  jest.useFakeTimers();
  hang({ name: "setpoint", value: "19" });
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
