import { renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { AppState } from "react-native";
import { Provider } from "react-redux";
import { Api } from "@/cloud/Api";
import { store } from "@/cloud/store";
import { callActivity } from "@/platform/callActivity";
import { notifications } from "@/platform/notifications";
import { letRingsFollowUser } from "../kinds/followUser";
import { hearRing, putRingAway } from "../kinds/rings";
import { useIncomingCall } from "./useIncomingCall";

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

test("if the user leaves a call's window at once, a notification shows the visitor instead", async () => {
  jest.useFakeTimers();
  globalThis.fetch = jest.fn(async () => Promise.reject(new Error("offline")));
  Api.injectStore(store);
  const listen = jest.spyOn(AppState, "addEventListener");
  letRingsFollowUser();
  const ring = { objectId: 7, tag: "r1", sentTime: Date.now() };
  hearRing(ring);
  await jest.advanceTimersByTimeAsync(600);
  const window = await renderHook(useIncomingCall, { wrapper });
  jest.spyOn(callActivity, "finish").mockImplementation(() => void window.unmount());
  // The window opens, and is left half a second later.
  for (const wait of [500, 4000]) {
    for (const [, tell] of listen.mock.calls) tell("background");
    await jest.advanceTimersByTimeAsync(wait);
  }
  const displayed = new Set(jest.mocked(notifications.display).mock.calls.map(([{ id }]) => id));
  expect([[...displayed], await notifications.isShown("ring-7")]).toEqual([["ring-7"], true]);
  putRingAway(ring);
});
