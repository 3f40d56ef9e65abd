import type { Board } from "./board";
import { type Arrival, drive, halt, type Motor, motorsOf, runsBackwards } from "./leaves";

// A board learns its gate by driving it: it closes the leaves, opens them to the side stops, closes them again, and
// then opens and closes them once more.

const PART = "self-learning";
const WAKING_TIME = 1500;
/** How long a board tells why it failed; after that, only that it doesn't know its gate. */
const TELLING_TIME = 8000;

/** Faults as the board numbers them. */
const noFault = "0";
export const stopsUnknown = "70";
const interrupted = "71";
const seeHistory = "72";
const noStop: Record<Motor, string> = { 1: "23", 2: "43" };
const obstacle: Record<Order, Record<Motor, string>> = {
  open: { 1: "25", 2: "45" },
  close: { 1: "26", 2: "46" },
};

type Order = "open" | "close";

interface Move {
  phase: number;
  motor: Motor;
  order: Order;
}

function movesOf(motors: Motor[]): Move[] {
  const all = (phase: number, order: Order) => motors.map((motor): Move => ({ phase, motor, order }));
  return [...all(0, "close"), ...all(1, "open"), ...all(2, "close"), ...all(3, "open"), ...all(3, "close")];
}

function tellHome(board: Board): void {
  if (board.get("b030") === "connected") board.goOnline(true);
}

function end(board: Board, status: string, fault: string, ...causes: string[]): void {
  const earlier = JSON.parse(board.get("b071") || "[]");
  const time = Math.round(Date.now() / 1000);
  const entries = causes.map((code) => ({ code: Number(code), time }));
  const learnt = { cmd: "autolearn", src: "server_mobile", time };
  board.set({
    b002: status,
    b009: fault,
    b070: JSON.stringify([learnt, ...JSON.parse(board.get("b070") || "[]")]),
    b071: JSON.stringify([...entries, ...earlier].slice(0, 20)),
  });
  const isLearnt = fault === noFault;
  if (isLearnt) tellHome(board);
  board.later(PART, TELLING_TIME, () => {
    // Since the learning ended, the board may have begun to listen for a remote control.
    const b002 = board.get("b002") === status ? "on" : board.get("b002");
    board.set({ b002, b009: isLearnt ? noFault : stopsUnknown });
    if (!isLearnt) tellHome(board);
  });
}

/** A motor that turns the wrong way never meets the stop that it looks for. */
function faultOf(board: Board, { phase, motor, order }: Move, arrival: Arrival): string | undefined {
  if (arrival === "obstacle") return obstacle[order][motor];
  return phase === 1 && runsBackwards(board, motor) ? noStop[motor] : undefined;
}

function follow(board: Board, [move, ...rest]: Move[]): void {
  if (!move) {
    end(board, "autolearn_ok", noFault);
    return;
  }
  board.set({ b002: `autolearn_${move.phase}/4` });
  drive(board, move.motor, move.order, (arrival) => {
    const fault = faultOf(board, move, arrival);
    if (fault) end(board, "autolearn_failed", seeHistory, seeHistory, fault);
    else follow(board, rest);
  });
}

function standStill(board: Board): void {
  for (const motor of [1, 2] as const) halt(board, motor);
}

export function learnGate(board: Board): void {
  // This ends a run that is under way.
  standStill(board);
  board.set({ b002: "autolearn_0/4", b009: stopsUnknown });
  board.later(PART, WAKING_TIME, () => follow(board, movesOf(motorsOf(board))));
}

export function breakOff(board: Board): void {
  board.halt(PART);
  standStill(board);
}

export function stopGate(board: Board): void {
  breakOff(board);
  if (/^autolearn_\d/.test(board.get("b002"))) end(board, "autolearn_failed", interrupted, interrupted);
}
