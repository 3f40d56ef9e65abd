/*
 * How long a request without an answer may still take effect, in ms. A change that is seen later is somebody else's,
 * even if it looks the same.
 */

/** For commands: phone and network drop what they can't deliver within a minute. */
export const USUAL_ARRIVAL = 60_000;

/** A task is made after its scenario, and both may be late. */
export const TASK_ARRIVAL = 2 * USUAL_ARRIVAL;

/** For saves: a cloud that was busy or down may take minutes to carry out what it had accepted. */
export const LATEST_ARRIVAL = 600_000;
