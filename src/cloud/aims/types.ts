import type { RecordId } from "@/records/types";

/** Takes the place of the device where an aim belongs to the home itself. */
export const THE_HOME: RecordId = -1;

/** What an aim is about. */
export interface AimSubject {
  /**
   * Names what is saved, such as "programme 12". Each subject has one aim at a time, and no two kinds share a subject.
   */
  subject: string;
  /** The device that the user thinks of. Its deletion ends the aim. */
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
  /** The last save, and its time: another phone that began its own save earlier may still overwrite this one. */
  saved?: { state: State; at: number };
  /** A save whose user hasn't heard yet how it ends. */
  wish?: State;
  /** States that the user was told aren't saved, the newest last: they may still arrive. */
  open: readonly State[];
  /** Older states that may still arrive although a later one was saved. */
  overtaken: readonly State[];
  /** When the cloud was last asked for something that it hasn't answered. */
  openSince?: number;
}

/**
 * How the cloud has answered a write. "refused": no part of it can arrive any more. "unanswered": its last request may
 * have been carried out, or still arrive.
 */
export type AimAnswer = "done" | "refused" | "unanswered";

/**
 * What can be saved as an aim. A state is plain data that can be written as JSON, and never `undefined`, even for
 * something that doesn't exist.
 */
export interface AimKind<State = unknown> {
  /** Has to be listed in the app's `aimKinds`: a restart would otherwise forget what is being saved. */
  name: string;
  /**
   * Reads the state from the cloud; `undefined` when that fails. Also updates the store, so that the device's page
   * shows it.
   */
  read(about: AimSubject): Promise<State | undefined>;
  /**
   * Makes the cloud hold `wanted` in place of `held`, which was just read, and updates the store to match. Ends with
   * the first request that isn't answered: the user may have signed out, and the next request would reach somebody
   * else's home. Never repeats a request: an answer to the second says nothing of the first, which may arrive on top of
   * a later save.
   */
  write(about: AimSubject & { wanted: State }, held: State): Promise<AimAnswer>;
  /** Whether the cloud holds all that a state names. Without this function, both have to be equal. */
  isSame?(held: State, state: State): boolean;
  /**
   * For kinds whose state can be half: returns the whole state that the cloud should hold, or `held` itself if nothing
   * is missing. `last` is the last whole state that was known; without it, the whole state may be unknown. `asked` are
   * the states of saves that may still arrive.
   */
  wholeOf?(held: State, last?: State, asked?: readonly State[]): State | undefined;
  /**
   * Its states are values by name, each saved by itself. A wanted state names only what changes: any other value may be
   * another phone's newer wish.
   */
  isPartial?: boolean;
  /** Whether a value is a list. Lists are sent whole, by phones that may not know all their entries. */
  isListed?(name: string): boolean;
  /** The aim goes on after its device was deleted, because it is about what the device leaves behind. */
  outlivesDevice?: boolean;
  /** Part of the state can't be read back: the held state is sent again until no earlier save can arrive any more. */
  isUnreadable?: boolean;
}
