/*
 * How late a request without an answer may still take effect, in ms. Whoever waits for its effect any longer would take
 * other people's changes for it.
 */

/** Phone and network drop after a minute what they can't hand on. Nobody expects a device to obey even later. */
export const USUAL_ARRIVAL = 60_000;

/** A task is made after its scenario, and both may be late. */
export const TASK_ARRIVAL = 2 * USUAL_ARRIVAL;

/**
 * A cloud that was busy or down still carries out what it had accepted: lasting changes are looked after for so long.
 */
export const LATEST_ARRIVAL = 600_000;
