import { genericBoardConfig } from "@/capabilities/boards/tables/genericBoardConfig";
import { Board } from "./board";
import { defaultBoards } from "./defaultBoards";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function install(kit: string, setUp: (board: Board) => void = () => undefined) {
  const model = defaultBoards.find(({ name }) => name.startsWith(kit));
  if (!model) throw new Error(`There is no ${kit}`);
  const board = new Board(model, -50, {
    after(delay, run) {
      const timer = setTimeout(run, delay);
      return () => clearTimeout(timer);
    },
    onChange: () => undefined,
    onOnline: () => undefined,
  });
  setUp(board);
  return board;
}

/** Has the board learn its gate. Returns each status on the way, then the board's fault and its list of faults. */
function learn(board: Board, meanwhile: Record<number, (board: Board) => void> = {}) {
  const told: string[] = [];
  board.write("b013", "1");
  for (let time = 0; !/ok|failed/.test(told.at(-1) ?? "") && time < 60_000; time += 250) {
    jest.advanceTimersByTime(250);
    meanwhile[time]?.(board);
    if (board.get("b002") !== told.at(-1)) told.push(board.get("b002"));
  }
  return [...told.map((status) => status.replace("autolearn_", "")), board.get("b009"), board.get("b071")];
}

const turnRound = (board: Board) => board.write("b026", "1");
const phases = ["0/4", "1/4", "2/4", "3/4"];
const codes = (...list: number[]) => expect.stringMatching(list.map((code) => `"code":${code}.*`).join(""));

test.each([
  ["QVN-438102", "completes its self-learning", {}, [...phases, "ok", "0", "[]"]],
  ["QVN-438103", "completes its self-learning", {}, [...phases, "ok", "0", "[]"]],
  [
    "QVN-438103",
    "fails its self-learning if something blocks the gate",
    { 3000: (board: Board) => board.follow({ deed: "stand in its way" }) },
    ["0/4", "1/4", "failed", "72", codes(72, 25)],
  ],
  [
    "QVN-438102",
    "ends its self-learning when a phone sends a stop",
    { 2500: (board: Board) => board.write("b016", "1") },
    ["0/4", "1/4", "failed", "71", codes(71)],
  ],
])("%s %s", (kit, _, meanwhile, told) => {
  expect(learn(install(kit), meanwhile)).toEqual(told);
});

test("self-learning fails while a motor is wired the wrong way round, and works once its direction is reversed", () => {
  expect(learn(install("QVN-438101")).slice(-3)).toEqual(["failed", "72", codes(72, 23)]);
  expect(learn(install("QVN-438101", turnRound))).toContain("ok");
});

test("a power cut ends a gate's self-learning, and the gate then reports that it still has to learn", () => {
  const board = install("QVN-438103");
  board.write("b013", "1");
  jest.advanceTimersByTime(3000);
  board.follow({ reachable: false });
  const seen = () => board.model.leaves?.(board);
  const before = seen();
  jest.advanceTimersByTime(30_000);
  board.follow({ reachable: true });
  expect([seen(), board.get("b002"), board.get("b009")]).toEqual([before, "on", "70"]);
});

const onBoards = Object.entries(genericBoardConfig.settings).filter(([, { UUID }]) => UUID !== "0000");

test("a gate's board has each setting that the app's table names", () => {
  const { values, writeOnly } = install("QVN-438101").model;
  const unknown = onBoards.filter(([, { UUID }]) => !(UUID in values || writeOnly.includes(UUID)));
  expect(unknown.map(([setting]) => setting)).toEqual([]);
});

test("no two settings of a gate have the same code on its board", () => {
  const codes = onBoards.map(([, { UUID }]) => UUID);
  expect(onBoards.filter(([, { UUID }], place) => codes.indexOf(UUID) !== place)).toEqual([]);
});
