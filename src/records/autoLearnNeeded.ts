/** The fault that a gate's board reports while the gate has to learn its way. */
export const AUTO_LEARN_NEEDED = "70";
