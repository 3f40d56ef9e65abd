import { act, renderHook } from "@testing-library/react-native";
import { DeviceEventEmitter, NativeModules } from "react-native";
import { useLoudSpeaker } from "./useLoudSpeaker.ios";

test("a call is heard in a connected headset until the user switches the loudspeaker on", () => {
  const open = jest.fn();
  const begin = () => DeviceEventEmitter.emit("loudSpeaker", false);
  NativeModules.LoudSpeaker = { begin, open };
  const { result } = renderHook(() => useLoudSpeaker(true));
  expect(result.current.isOn).toBe(false);
  act(() => result.current.toggle());
  expect(open).toHaveBeenCalledWith(true);
});
