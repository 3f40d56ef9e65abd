/** What the board of a gate reports that has to learn its way. */
export const AUTO_LEARN_NEEDED = "70";
