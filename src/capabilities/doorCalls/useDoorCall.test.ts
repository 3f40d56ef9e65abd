import { act, renderHook } from "@testing-library/react-native";
import { useDoorCall } from "./useDoorCall";

jest.mock("./DoorCall", () => ({
  DoorCall: class {
    talk: (isTalking: boolean) => void;
    end = () => undefined;
    constructor(door: object, { onChange }: { onChange: (state: object) => void }) {
      onChange(door);
      this.talk = (isTalking) => onChange({ isTalking });
    }
  },
}));

const TAP = 100;
const HOLD = 1000;

test.each([
  ["a tap switches the microphone in an answered call", true, [TAP, TAP, TAP], [false, true, false]],
  ["a longer press opens it only meanwhile", true, [HOLD, HOLD], [false, false]],
  ["whoever only looks at the door is heard only while pressing", false, [TAP, HOLD], [false, false]],
])("%s", async (_, isTalking, presses, isHeardAfter) => {
  jest.useFakeTimers();
  const { result } = await renderHook(() => useDoorCall({ itemId: 7, isQrCode: false, isTalking }));
  const press = (isPressed: boolean) => act(() => result.current.talk(isPressed));
  const isHeard = [];
  for (const time of presses) {
    await press(true);
    expect(result.current.state?.isTalking).toBe(true);
    jest.advanceTimersByTime(time);
    await press(false);
    isHeard.push(result.current.state?.isTalking);
  }
  expect(isHeard).toEqual(isHeardAfter);
});
