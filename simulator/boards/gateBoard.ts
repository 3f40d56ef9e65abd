import type { Behaviour, Board, Deed } from "./board";
import { drive, halt, type Motor, push, standInTheWay } from "./leaves";
import { breakOff, learnGate, stopGate, stopsUnknown } from "./selfLearning";

/** How long the board waits for a new remote, in ms. */
const LISTENING_TIME = 30_000;
/** How long it then says whether it has learnt one. */
const RESULT_TIME = 3000;

const driveMotor =
  (motor: Motor): Behaviour =>
  (board, text) => {
    const order = /^(open|close)/.exec(text)?.[0] as "open" | "close" | undefined;
    if (order) drive(board, motor, order);
    else halt(board, motor);
  };

const remotesOf = (board: Board): { id: number }[] => JSON.parse(board.get("b060") || "[]");

/**
 * A kit without photocells can't be set to close by itself: after this time, in ms, it changes the setting back. The
 * kit with jacks comes with photocells, and keeps the setting.
 */
const fallBackTimes: Record<string, number | undefined> = { "QVN-438102": 2500, "QVN-438103": 0 };

export const gateBehaviours: Record<string, Behaviour> = {
  /** With another type of gate, the board no longer knows its stops. */
  b011(board) {
    board.set({ b009: stopsUnknown });
  },
  b012(board, text) {
    const fallBackTime = fallBackTimes[board.get("b000")];
    if (text === "1" && fallBackTime !== undefined)
      board.later("closing mode", fallBackTime, () => board.set({ b012: "0" }));
  },
  b013(board, text) {
    if (text === "1") learnGate(board);
  },
  b016: stopGate,
  b02a: driveMotor(1),
  b02b: driveMotor(2),
  b062(board, text) {
    if (text !== "1") return;
    board.set({ b002: "remote_learning" });
    board.perform("remote", [
      { after: LISTENING_TIME, set: { b002: "remote_learn_failed" } },
      { after: RESULT_TIME, set: { b002: "on" } },
    ]);
  },
  b063(board, text) {
    const others = remotesOf(board).filter(({ id }) => String(id) !== text);
    board.set({ b060: JSON.stringify(others) });
  },
};

/** Ends what the board was doing: once it has power again, it is at rest. */
export function losePower(board: Board): void {
  breakOff(board);
  board.halt("remote");
  board.set({ b002: "on" });
}

export const gateCommands = ["b007", "b013", "b016", "b02a", "b02b", "b062", "b063", "b072"];

export const gateDeeds: Record<string, Deed> = {
  "press the new remote": {
    isPossible: (board) => board.get("b002") === "remote_learning",
    run(board) {
      const remotes = remotesOf(board);
      const id = Math.max(0, ...remotes.map((remote) => remote.id)) + 1;
      board.set({ b002: "remote_learn_ok", b060: JSON.stringify([...remotes, { id }]) });
      board.perform("remote", [{ after: RESULT_TIME, set: { b002: "on" } }]);
    },
  },
  "stand in its way": { run: standInTheWay },
  "push its gate open": { run: push(100) },
  "push its gate half open": { run: push(50) },
  "push its gate shut": { run: push(0) },
  "have the customer service update it": {
    isPossible: (board) => board.get("b030") === "connected",
    run(board) {
      const [major, minor] = board.get("b003").split(".").map(Number);
      board.set({ b003: `${major}.${(minor ?? 0) + 1}.0` });
      board.goOnline(true);
    },
  },
};
