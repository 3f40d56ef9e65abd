import { setTimeout as pause } from "node:timers/promises";

/** Only a failure takes so long. */
const PATIENCE = 30_000;
const PAUSE = 20;

/** Waits until a check no longer throws; after a while, it throws what the check did. */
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
