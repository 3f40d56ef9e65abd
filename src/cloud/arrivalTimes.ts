/*
 * How late a request whose answer got lost may still do its work, in ms. Whoever looks for longer mistakes
 * for it what others have done since.
 */

/** Phone and network give up after a minute what they can't hand on. An order to a device then is no longer expected. */
export const USUAL_ARRIVAL = 60_000;

/** A task is made after its scenario, and both may be late. */
export const TASK_ARRIVAL = 2 * USUAL_ARRIVAL;

/** A cloud that was busy, or down, carries out what it had taken before: what is saved for good is looked after until then. */
export const LATEST_ARRIVAL = 600_000;
