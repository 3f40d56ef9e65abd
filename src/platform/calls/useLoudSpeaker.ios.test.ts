import { act, renderHook } from "@testing-library/react-native";
import { DeviceEventEmitter, NativeModules } from "react-native";
import { useLoudSpeaker } from "./useLoudSpeaker.ios";

test("a headset that is there has the sound of a call, until the user wants it loud", () => {
  const open = jest.fn();
  const begin = () => DeviceEventEmitter.emit("loudSpeaker", false);
  NativeModules.LoudSpeaker = { begin, open };
  const { result } = renderHook(() => useLoudSpeaker(true));
  expect(result.current.isOn).toBe(false);
  act(() => result.current.toggle());
  expect(open).toHaveBeenCalledWith(true);
});
