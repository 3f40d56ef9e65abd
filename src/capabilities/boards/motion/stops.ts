import { isReadable } from "../link/boardText";
import { readStatus, readWay, type Way } from "./learningReport";

export interface BoardCommand {
  service: string;
  characteristic: string;
  value: string;
}

export interface Stop extends BoardCommand {
  /** Stops the self-learning, which moves all motors; other stops end the movement of one. */
  isForAll?: boolean;
  /** The characteristic in which the board reports what it does. */
  report?: { service: string; characteristic: string };
  /** What the board has reported during this movement. Once it reports something else, the movement has ended. */
  way?: Way;
  /** The board reported the end of the movement before it took the stop. */
  isOver?: boolean;
  /** The latest end of the movement, in ms since the epoch. Any later movement was ordered by somebody else. */
  until: number;
}

export const isGoingOn = ({ until }: Stop) => Date.now() < until;
/** What a board says while it carries an order out. */
export const wayOf = ({ isForAll }: Stop, order: string): Way =>
  isForAll ? "learning" : order.startsWith("open") ? "opening" : "closing";
/**
 * Returns whether a board's text says that this movement has ended. Unless `isAlone`, the text may be about the other
 * leaf.
 */
export const hasEnded = ({ way }: Stop, text: string, isAlone: boolean) => {
  if (way === "learning") return isReadable(text) && typeof readStatus(text) !== "object";
  const told = readWay(text);
  return way !== undefined && (told === "still" || (isAlone && told !== undefined && told !== way));
};
