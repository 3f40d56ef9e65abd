/** The widest that texts and controls are spread, in px. */
export const READING_WIDTH = 600;
