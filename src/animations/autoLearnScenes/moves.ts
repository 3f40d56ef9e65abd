import type { Key } from "../kit/tracks";

/** Where something stands, or the frames and places between which it travels smoothly. */
export type Moves = number | readonly (readonly [frame: number, place: number])[];

const STEPS = 8;

/** Keyframes, close enough together for a turn in perspective, where corners don't travel in straight lines. */
export function sampled(moves: readonly (readonly [frame: number, place: number])[]): Key<number>[] {
  const keys: Key<number>[] = [];
  moves.forEach(([frame, place], index) => {
    const [before, start] = moves[index - 1] ?? [frame, place];
    if (start !== place) {
      for (let step = 1; step < STEPS; step++) {
        const share = step / STEPS;
        const eased = share * share * (3 - 2 * share);
        keys.push({ frame: before + (frame - before) * share, value: start + (place - start) * eased });
      }
    }
    keys.push({ frame, value: place });
  });
  return keys;
}
