/** The video rate that the scenes were timed at, as their documents keep it. */
export const RATE = 29.9700012207031;

/** A whole frame as the documents write it: with the small excess of their rate over 29.97. */
export const stored = (frame: number) => (frame * RATE) / 29.97;
