/** Frames a second, as the documents of the scenes store it: slightly more than 29.97. */
export const RATE = 29.9700012207031;

/** Returns a whole frame's number as the documents store it: slightly too high, because `RATE` is. */
export const stored = (frame: number) => (frame * RATE) / 29.97;
