import { isReadable } from "../link/boardText";
import { readStatus, readWay, type Way } from "./learningReport";

export interface BoardCommand {
  service: string;
  characteristic: string;
  value: string;
}

export interface Stop extends BoardCommand {
  /** It stops whatever the board moves, where others stop one motor. */
  isForAll?: boolean;
  /** Where the board says what it does. */
  report?: { service: string; characteristic: string };
  /** What it has said of this movement, which has ended once it says something else. */
  way?: Way;
  /** The board said so, before it was told to stop. */
  isOver?: boolean;
  /** By then the movement has ended by itself: what moves the gate later, somebody else has ordered. */
  until: number;
}

export const isGoingOn = ({ until }: Stop) => Date.now() < until;
/** What a board says while it carries an order out. */
export const wayOf = ({ isForAll }: Stop, order: string): Way =>
  isForAll ? "learning" : order.startsWith("open") ? "opening" : "closing";
/** Whether a board's text says that this movement has ended. Another way may be that of the other leaf. */
export const hasEnded = ({ way }: Stop, text: string, isAlone: boolean) => {
  if (way === "learning") return isReadable(text) && typeof readStatus(text) !== "object";
  const told = readWay(text);
  return way !== undefined && (told === "still" || (isAlone && told !== undefined && told !== way));
};
