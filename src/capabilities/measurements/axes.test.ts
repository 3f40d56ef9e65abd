import { cursorLabel, timeLabel, valueExtent, valueTicks } from "./axes";
import { nearestPoint, readSeries } from "./points";

const at = (y: number) => ({ x: new Date(2021, 8, 26, 7, 30), y });

test("the value axis leaves room above and below the curve, even if all values are the same", () => {
  expect(valueExtent([at(20), at(20)])).toEqual([19, 21]);
  expect(valueExtent([at(10.5), at(30.5)])).toEqual([6, 35]);
});

test.each([
  [
    [9.776, 34.224],
    [10, 15, 20, 25, 30],
  ],
  [
    [19, 21],
    [19, 19.5, 20, 20.5, 21],
  ],
  [
    [-3.4, 12.1],
    [-2, 0, 2, 4, 6, 8, 10, 12],
  ],
] as const)("an axis over the values %p is marked at %p", (extent, ticks) => {
  expect(valueTicks(extent)).toEqual(ticks);
});

test("a day's axis shows hours, a week's also the day, and a month's only the date", () => {
  const { x } = at(0);
  expect([timeLabel(x, "day"), timeLabel(x, "week"), timeLabel(x, "month")]).toEqual([
    "07h30",
    "26/07h",
    "26/09",
  ]);
});

test("samples without a value are left out, and a touch shows the value that is nearest in time", () => {
  const samples = [{ t: 1000, v: 20 }, { t: 2000, v: null }, { t: 3000 }, { t: 4000, v: "21.6" }];
  const { temperature = [], ...others } = readSeries({
    temperature: samples,
    humidity: [{ t: 1000 }],
    odd: 5,
  });
  expect(others).toEqual({});
  expect([0, 2400, 2600].map((time) => nearestPoint(temperature, time)?.y)).toEqual([20, 20, 21.6]);
  expect(cursorLabel(at(21.6), "temperature")).toBe("26/09,22°C");
  expect(readSeries(undefined)).toEqual({});
});
