import type { RecordId } from "@/records/types";

/** Stands in place of a device where something belongs to the home itself. */
export const THE_HOME: RecordId = -1;

/** Whose it is. */
export interface AimSubject {
  /** What one aim at a time is about, such as "programme 12". No two kinds share one. */
  subject: string;
  /** The device that the user knows it by. Once it is gone, nothing is wanted any more. */
  device: RecordId;
}

/** A save that a phone still looks after: plain data, kept until nothing more can arrive. */
export interface Aim<State = unknown> extends AimSubject {
  /** The name of its kind. */
  kind: string;
  /** The app saves it by itself: nobody hears how it ends. */
  isQuiet?: boolean;
  /** The last whole state that the cloud was known to hold. */
  whole?: State;
  /** What was saved last, and when: a phone that began before may still write over it. */
  saved?: { state: State; at: number };
  /** A save whose user hasn't heard yet how it ends. */
  wish?: State;
  /** What the user was told isn't saved, the newest last: it may still arrive. */
  open: readonly State[];
  /** What may still arrive though something later was saved. */
  overtaken: readonly State[];
  /** When the cloud was last asked for something that it hasn't answered. */
  openSince?: number;
}

/**
 * How the cloud has answered a write. "refused": nothing of it arrives any more. "unanswered": its last request
 * may have been carried out, or still arrive.
 */
export type AimAnswer = "done" | "refused" | "unanswered";

/**
 * What can be saved as an aim. A state is plain data that can be written as JSON, and never `undefined`: what doesn't
 * exist is a state, too.
 */
export interface AimKind<State = unknown> {
  /** The app's `aimKinds` lists it: a restart would else forget what is being saved. */
  name: string;
  /**
   * What the cloud holds by now, asked afresh; nothing when it doesn't say. Brings the store to it, so that the
   * device's page shows it.
   */
  read(about: AimSubject): Promise<State | undefined>;
  /**
   * Makes the cloud hold `wanted` in place of `held`, which was just read. It ends with the first request that isn't
   * answered: the user may have signed out, and the next one would reach somebody else's home. Nor does it send one
   * again: an answer to the second says nothing of the first, which may arrive on top of a later save. What it has made,
   * it shows in the store.
   */
  write(about: AimSubject & { wanted: State }, held: State): Promise<AimAnswer>;
  /** Whether the cloud holds all that a state names. Without it, they have to be the same. */
  isSame?(held: State, state: State): boolean;
  /**
   * Where a state can be half: the whole one that it has to come to, or `held` itself if nothing is missing. `last` is
   * the last whole one that was known; without it there may be nothing to come to. `asked` is what else was asked for.
   */
  wholeOf?(held: State, last?: State, asked?: readonly State[]): State | undefined;
  /**
   * Its states are values by name, and each counts by itself. One that is wanted names what changes, nothing else: what
   * lies beside it may be another phone's newer wish.
   */
  isPartial?: boolean;
  /** Which of its values are lists. Each is sent whole, by phones that may not know all that is in it. */
  isListed?(name: string): boolean;
  /** It is about what a device leaves behind: its deletion ends no such aim. */
  outlivesDevice?: boolean;
  /** Some of it can't be read back: what is held is sent again until nothing older can arrive any more. */
  isHidden?: boolean;
}
