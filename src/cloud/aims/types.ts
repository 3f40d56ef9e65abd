import type { RecordId } from "@/records/types";

/** Whose it is. */
interface AimSubject {
  /** What one aim at a time is about, such as "programme 12". No two kinds share one. */
  subject: string;
  /** The device that the user knows it by. Once it is gone, nothing is wanted any more. */
  device: RecordId;
}

/** What the cloud shall hold: plain data, kept on the phone until it does. */
export interface Aim<State = unknown> extends AimSubject {
  /** The name of its kind. */
  kind: string;
  /** What the cloud held, and what it shall hold. Once the user was told how it has ended, both are the same. */
  before: State;
  wanted: State;
  /** What was given up, and may still arrive. */
  late: readonly State[];
  /** When the cloud was last asked for something that it hasn't answered yet. */
  openSince?: number;
}

/**
 * How the cloud has answered a write:
 * - "done": to everything, with success.
 * - "taken": what the user asked for stands, or is sure to. What is missing yet is written later.
 * - "refused": it said no, and nothing that it was asked for can still arrive.
 * - "unanswered": nobody knows. Where that can be no more than a part of what is wanted, `reached` is all that may be
 *   there.
 */
export type AimAnswer = "done" | "taken" | "refused" | "unanswered";
export type PartialAnswer<State> = { answer: "unanswered"; reached: State };

/**
 * What can be saved as an aim. The runner does the rest: it keeps, repeats, gives up, and tells one's own from others'.
 * A state is plain data that can be written as JSON, and never `undefined`: what doesn't exist is a state, too.
 */
export interface AimKind<State = unknown> {
  name: string;
  /**
   * What the cloud holds by now, asked afresh; nothing when it doesn't say. Brings the store to it, so that the
   * device's page shows it.
   */
  read(about: AimSubject): Promise<State | undefined>;
  /**
   * Makes the cloud hold `aim.wanted` in place of `held`, which was just read: only what is missing, since an earlier
   * write may have come any part of the way. It ends with the first request that isn't answered: the user may have
   * signed out, and the next one would reach somebody else's home. What it has made, it shows in the store.
   */
  write(aim: Aim<State>, held: State): Promise<AimAnswer | PartialAnswer<State>>;
  /** Whether the cloud holds a state. Without it, all of both is compared. */
  isSame?(held: State, state: State): boolean;
  /**
   * What somebody else has saved since, without what the aim itself has left there; nothing when all of it is the
   * aim's. Without it, a state is somebody else's that is none of `before`, `wanted` and `late`.
   */
  findOthers?(held: State, aim: Aim<State>): State | undefined;
  /** Some of it can't be read back: it is written again and again until nothing older can arrive any more. */
  isHidden?: boolean;
}
