import type { Board, Leaf } from "./board";

// The leaves that a board's motors move. They are kept apart from the board, which knows only what its motors feel.

export type Motor = 1 | 2;

const STEP = 250;

interface Leaves {
  places: Record<Motor, number>;
  isMoving: Record<Motor, boolean>;
  isBlocked: boolean;
}

const gates = new WeakMap<Board, Leaves>();

function leavesOf(board: Board): Leaves {
  const leaves = gates.get(board) ?? {
    places: { 1: 0, 2: 0 },
    isMoving: { 1: false, 2: false },
    isBlocked: false,
  };
  gates.set(board, leaves);
  return leaves;
}

/** Called when a leaf has stopped: the board says how its gate stands, unless the other leaf still moves. */
function tellRest(board: Board): void {
  const motors = motorsOf(board);
  const { places, isMoving } = leavesOf(board);
  const stands = (place: number) => motors.every((motor) => places[motor] === place);
  const state = stands(100) ? "open" : stands(0) ? "closed" : `middle_${Math.round(places[1])}`;
  board.set(motors.some((motor) => isMoving[motor]) ? {} : { b010: state });
}

const isSliding = (board: Board) => board.get("b011") === "2";

/** A sliding gate has one motor, whatever the board is told. */
export const motorsOf = (board: Board): Motor[] =>
  isSliding(board) || board.get("b011") === "1" ? [1] : [1, 2];

export function seeLeaves(board: Board): Leaf[] {
  const { places, isMoving } = leavesOf(board);
  return motorsOf(board).map((motor) => ({ place: Math.round(places[motor]), isMoving: isMoving[motor] }));
}

const nameOf = (board: Board, motor: Motor) => (isSliding(board) ? "the gate" : `leaf ${motor}`);

/** A motor that was wired the wrong way round runs right once its setting on the board is flipped. */
export function runsBackwards(board: Board, motor: Motor): boolean {
  const isReversed = Boolean(board.model.reversedMotors?.includes(motor));
  const isFlipped = board.get(motor === 1 ? "b026" : "b027") === "1";
  return isReversed !== isFlipped;
}

const partOf = (motor: Motor) => `motor ${motor}`;

export type Arrival = "stop" | "obstacle";

/** Runs a motor until its leaf meets something. */
export function drive(
  board: Board,
  motor: Motor,
  order: "open" | "close",
  onArrival: (arrival: Arrival) => void = () => undefined,
): void {
  const leaves = leavesOf(board);
  const { places } = leaves;
  const opens = (order === "open") !== runsBackwards(board, motor);
  const goal = opens ? 100 : 0;
  const name = nameOf(board, motor);
  const isThere = places[motor] === goal;

  const see = (sight: string) => {
    board.sight = `${name} ${sight}`;
    if (leaves.isMoving[motor]) board.set({ b010: opens ? "opening" : "closing" });
    else tellRest(board);
  };
  const move = () => {
    if (leaves.isBlocked) {
      leaves.isBlocked = false;
      leaves.isMoving[motor] = false;
      see(`is held up at ${Math.round(places[motor])} %`);
      onArrival("obstacle");
      return;
    }
    if (places[motor] === goal) {
      leaves.isMoving[motor] = false;
      see(isThere ? "pushes against its stop" : `is ${opens ? "open" : "closed"}`);
      onArrival("stop");
      return;
    }
    const step = (STEP / board.travelTime) * 100;
    places[motor] = opens ? Math.min(places[motor] + step, goal) : Math.max(places[motor] - step, goal);
    leaves.isMoving[motor] = true;
    see(opens ? "opens" : "closes");
    board.later(partOf(motor), STEP, move);
  };
  board.later(partOf(motor), 0, move);
}

export function halt(board: Board, motor: Motor): void {
  board.halt(partOf(motor));
  leavesOf(board).isMoving[motor] = false;
  board.sight = `${nameOf(board, motor)} stands still`;
  tellRest(board);
}

/** Pushes the gate by hand, while its motors are disengaged. */
export const push = (place: number) => (board: Board) => {
  const { places } = leavesOf(board);
  for (const motor of motorsOf(board)) {
    halt(board, motor);
    places[motor] = place;
  }
  tellRest(board);
};

/** Puts an obstacle in the way of the leaf that moves next. */
export function standInTheWay(board: Board): void {
  leavesOf(board).isBlocked = true;
}
