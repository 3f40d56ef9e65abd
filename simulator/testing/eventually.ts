import { setTimeout as pause } from "node:timers/promises";

/** How long to repeat a check that fails, in ms. */
const PATIENCE = 30_000;
const PAUSE = 20;

/** Repeats a check until it no longer throws. After `PATIENCE`, its error is thrown. */
export async function eventually<T>(check: () => T | Promise<T>): Promise<T> {
  const end = Date.now() + PATIENCE;
  for (;;) {
    try {
      return await check();
    } catch (error) {
      if (Date.now() > end) throw error;
      await pause(PAUSE);
    }
  }
}
