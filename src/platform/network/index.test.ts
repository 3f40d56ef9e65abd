import type { NetInfoState } from "@react-native-community/netinfo";
import { pause } from "@/timing";
import type { PhoneOS } from "../phoneOS/types";

jest.mock("../freshFetch");

const settle = () => jest.advanceTimersByTimeAsync(0);

/** A phone that has just started, and whose app notes which connections it hears of. */
function startPhone(os: PhoneOS) {
  jest.useFakeTimers();
  jest.resetModules();
  const { setPhoneOS } = require("../phoneOS") as typeof import("../phoneOS");
  const { network } = require(".") as typeof import(".");
  const { freshFetch } = require("../freshFetch") as typeof import("../freshFetch");
  const { addEventListener } =
    require("@react-native-community/netinfo") as typeof import("@react-native-community/netinfo");
  setPhoneOS(os);
  const heard: unknown[] = [];
  network.subscribe(({ type, isInternetReachable }) => heard.push([type, isInternetReachable]));
  const tell = jest.mocked(addEventListener).mock.lastCall?.[0];
  const report = (type: string, isInternetReachable: boolean | null) => {
    tell?.({ type, isConnected: type !== "none", isInternetReachable } as NetInfoState);
    return settle();
  };
  return { heard, report, ask: jest.mocked(freshFetch) };
}

afterEach(() => jest.useRealTimers());

test("an iPhone doesn't count as offline while it finds out whether the internet is there", async () => {
  const { heard, report } = startPhone("ios");
  for (const isReachable of [null, false, null, true]) await report("wifi", isReachable);
  expect(heard).toEqual([
    ["wifi", false],
    ["wifi", null],
    ["wifi", true],
  ]);
});

test("where a filter blocks Google's page, the cloud's answer shows an Android phone the internet", async () => {
  const { heard, report, ask } = startPhone("android");
  ask.mockResolvedValue({} as Response);
  // Android repeats itself, and may still find the internet later.
  for (const isReachable of [false, false, true]) await report("wifi", isReachable);
  expect(heard).toEqual([["wifi", true]]);
});

test("on a Wi-Fi without a line, an Android phone is offline until the cloud answers over that Wi-Fi", async () => {
  const { heard, report, ask } = startPhone("android");
  ask.mockRejectedValueOnce(new TypeError("Network request failed"));
  ask.mockImplementation(() => pause(1000).then(() => ({}) as Response));
  await report("wifi", false);
  await jest.advanceTimersByTimeAsync(2500);
  await report("none", false);
  await jest.advanceTimersByTimeAsync(5000);
  await report("wifi", false);
  await jest.advanceTimersByTimeAsync(1000);
  expect(heard).toEqual([
    ["wifi", false],
    ["none", false],
    ["wifi", false],
    ["wifi", true],
  ]);
});
