import { createAppStore } from "@/cloud/store";
import { objectUpdateFromWebsocket, plainAction } from "@/store/actions";
import { injectStore } from "@/store/appStore";
import { isOnItsWay, noteJourney } from "./shutterMotion";

const [SHUTTER, GROUP] = [1, 5];

test.each([
  ["that tells its level on the way can be stopped", ["95", "90"], 5, true],
  ["that has reported nothing for long can't be stopped any more", ["95"], 40, false],
  ["that has arrived can't be stopped", ["50", "0"], 1, false],
  ["that tells its level only on arrival would turn back, so it isn't stopped", ["100"], 5, false],
  ["whose turn in its group may still come can be stopped", [], 5, true, GROUP],
])("a shutter %s", async (_, reports, seconds, expected, told = SHUTTER) => {
  jest.useFakeTimers();
  const store = createAppStore();
  injectStore(store);
  const statuses = [{ name: "level", value: "100" }];
  const shutter = { id: SHUTTER, name: "Shutter", gw: { uri: "/7" }, eventId: "event/io/1/", statuses };
  const components = [SHUTTER, 2, 3, 4].map((id) => ({ uri: `/${id}` }));
  const group = { id: GROUP, name: "All", typeName: "composite", components };
  store.dispatch(plainAction("OBJECTS:GET", { objects: [shutter, group], gateways: { 7: "gw" } }));
  noteJourney(told, 0);
  for (const level of reports) {
    await jest.advanceTimersByTimeAsync(1000);
    store.dispatch(objectUpdateFromWebsocket("gw_event/io/1/", "level", level));
  }
  await jest.advanceTimersByTimeAsync(seconds * 1000);
  expect(isOnItsWay(SHUTTER)).toBe(expected);
  jest.useRealTimers();
});
