import type { GestureResponderEvent } from "react-native";
import { isMeant, type Purpose } from "./isMeant";

const [bin, back, next] = [{ textContent: "" }, { textContent: "" }, { textContent: "Next" }];

interface Touch extends Purpose {
  on: object;
  at?: number;
  x?: number;
  pointerType?: string;
  detail?: number;
}

let hour = 0;
beforeEach(() => {
  hour += 3_600_000;
});

const press = ({ on, subject, alwaysCounts, at = 0, x = 100, ...nativeEvent }: Touch) =>
  isMeant(
    {
      currentTarget: on,
      nativeEvent: { pageX: x, pageY: 100, timestamp: hour + at, ...nativeEvent },
    } as never,
    { subject, alwaysCounts },
  );

const soon = 200;
test.each<[string, Touch, Touch, boolean]>([
  ["the same button again", { on: next }, { on: next, at: soon }, true],
  ["something else that has come there", { on: bin }, { on: next, at: soon }, false],
  ["the bin of the next row", { on: bin, subject: "1" }, { on: bin, subject: "2", at: soon }, false],
  ["something else, later", { on: bin }, { on: next, at: 600 }, true],
  ["something else, elsewhere", { on: bin }, { on: next, at: soon, x: 150 }, true],
  ["another row by finger", { on: bin }, { on: back, at: soon, pointerType: "touch", detail: 1 }, false],
  ["another click of a mouse", { on: bin }, { on: back, at: soon, pointerType: "mouse", detail: 1 }, true],
  [
    "the second half of its double click",
    { on: bin },
    { on: back, at: soon, pointerType: "mouse", detail: 2 },
    false,
  ],
  ["the Enter key", { on: bin }, { on: back, at: soon, detail: 0 }, true],
])("%s", (_, first, second, counts) => {
  expect([press(first), press(second)]).toEqual([true, counts]);
});

test("whoever presses again what was lost means it", () => {
  expect([0, 300, 600].map((at) => press({ on: at === 0 ? bin : next, at }))).toEqual([true, false, true]);
});

test("the second half of a double press on what stops a gate doesn't start it again", () => {
  const [start, stop] = [next, { textContent: "Stop" }];
  const presses = [{ on: start }, { on: stop, at: 400, alwaysCounts: true }, { on: start, at: 600 }];
  expect(presses.map(press)).toEqual([true, true, false]);
});

test("who goes on pressing what stopped a gate starts nothing that has come there, until he has paused", () => {
  const mouse = { pointerType: "mouse", detail: 1 };
  const presses = [600, 1200, 2100, 3200].map((at) => ({ on: next, at, ...mouse }));
  const stop = { on: { textContent: "Stop" }, alwaysCounts: true };
  expect([stop, ...presses].map(press)).toEqual([true, false, false, false, true]);
});

test("a screen reader's press has no place, and counts", () => {
  press({ on: bin });
  expect(isMeant({ currentTarget: next, nativeEvent: {} } as unknown as GestureResponderEvent)).toBe(true);
});
