import type { Behaviour, Board } from "./board";

const PHASE_TIME = 2500;
const LEAF_TIME = 4000;
const LEARNING_TIME = 30_000;

/** "In this phase, the leaf did not find a stop." */
const NO_STOP = "23";

/** A motor that was wired the wrong way round runs right once the board has its flip. */
function runsBackwards(board: Board, motor: 1 | 2): boolean {
  const isReversed = Boolean(board.model.reversedMotors?.includes(motor));
  const isFlipped = board.get(motor === 1 ? "b026" : "b027") === "1";
  return isReversed !== isFlipped;
}

const drive =
  (motor: 1 | 2): Behaviour =>
  (board, text) => {
    const part = `motor ${motor}`;
    const leaf = board.get("b011") === "2" ? "the gate" : `leaf ${motor}`;
    const isOneLeaf = board.get("b011") === "1" || board.get("b011") === "2";
    board.halt(part);
    if (text === "stop" || (motor === 2 && isOneLeaf)) {
      board.sight = `${leaf} stands still`;
      board.set({});
      return;
    }
    const opens = text.startsWith("open") !== runsBackwards(board, motor);
    board.sight = `${leaf} ${opens ? "opens" : "closes"}`;
    board.later(part, LEAF_TIME, () => {
      board.sight = `${leaf} is ${opens ? "open" : "closed"}`;
      board.set({});
    });
  };

function learn(board: Board, phase: number): void {
  board.set({ b002: `autolearn_${phase}/4` });
  board.later("auto-learn", PHASE_TIME, () => {
    if (runsBackwards(board, 1)) {
      board.set({ b002: "autolearn_failed", b009: NO_STOP, b071: JSON.stringify([{ code: NO_STOP }]) });
    } else if (phase < 3) {
      learn(board, phase + 1);
    } else {
      board.set({ b002: "autolearn_ok", b009: "0" });
    }
  });
}

const remotesOf = (board: Board): { id: number }[] => JSON.parse(board.get("b060") || "[]");

export const gateBehaviours: Record<string, Behaviour> = {
  b013(board, text) {
    if (text === "1") learn(board, 0);
  },
  b016(board) {
    for (const part of ["auto-learn", "motor 1", "motor 2"]) board.halt(part);
    board.sight = "stands still";
    board.set({ b002: "on" });
  },
  b02a: drive(1),
  b02b: drive(2),
  b062(board, text) {
    if (text !== "1") return;
    board.set({ b002: "remote_learning" });
    board.perform("b062", [
      { after: LEARNING_TIME, set: { b002: "remote_learn_failed" } },
      { after: 3000, set: { b002: "on" } },
    ]);
  },
  b063(board, text) {
    const others = remotesOf(board).filter(({ id }) => String(id) !== text);
    board.set({ b060: JSON.stringify(others) });
  },
};

export const gateCommands = ["b007", "b013", "b016", "b02a", "b02b", "b062", "b063", "b072"];
