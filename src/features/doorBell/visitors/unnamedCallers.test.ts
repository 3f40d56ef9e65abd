import { unnamedCallers } from "./unnamedCallers";

test("each caller without a name is listed once, with the time of the latest visit", () => {
  const visit = (i: string, t: number) => ({ i, t, s: "accepted" });
  const history = [visit("a", 4), visit("lena", 3), visit("a", 2), visit("b", 1)];
  expect(unnamedCallers(history, [{ id: "lena", name: "Lena" }])).toEqual([
    { id: "a", timestamp: 4 },
    { id: "b", timestamp: 1 },
  ]);
});
