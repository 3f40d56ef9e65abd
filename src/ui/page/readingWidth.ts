/** The greatest width of texts and controls, in px. */
export const READING_WIDTH = 600;
