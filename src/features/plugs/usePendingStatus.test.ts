import { act, renderHook } from "@testing-library/react-native";
import { usePendingStatus } from "./usePendingStatus";

test("a pressed button keeps its status until the device reports that one", () => {
  const { result, rerender } = renderHook(usePendingStatus, { initialProps: "off" as string | undefined });
  const shown = (reported: string | undefined) => {
    rerender(reported);
    return result.current[0] ?? reported;
  };
  act(() => result.current[1]("on"));
  expect(["off", undefined, "off", "on", "off"].map(shown)).toEqual(["on", "on", "on", "on", "off"]);
});
