import { pause } from "@/timing";
import { pass } from "./faults";

/**
 * Lets time pass from timer to timer. The time stands still while a request is under way, so a busy machine changes
 * nothing.
 */
export async function passSlowly(milliseconds: number) {
  let isOver = false;
  setTimeout(() => {
    isOver = true;
  }, milliseconds);
  while (!isOver) {
    await jest.advanceTimersToNextTimerAsync();
    await pass(0);
  }
}

/** Sends requests by `carry`. They arrive even if nobody waits for them any more. */
export function sendBy(carry: typeof fetch) {
  globalThis.fetch = (url, options) =>
    new Promise((resolve, reject) => {
      options?.signal?.addEventListener("abort", () => reject(new Error("given up")));
      carry(url, options).then(resolve, reject);
    });
}

const LATEST = 45_000;

/**
 * Delays each request and each answer. Of the share `losses`, some requests never arrive, some arrive late, and some
 * lose their answer.
 */
export function slowDown(random: () => number, longest: number, losses: number) {
  const reach = globalThis.fetch;
  const travel = (more = 0) => pause(random() * longest + more);
  sendBy(async (url, options) => {
    const fate = random() < losses ? Math.floor(random() * 3) : undefined;
    await travel(fate === 1 ? random() * LATEST : 0);
    if (fate === 0) throw new Error("lost");
    const answer = await reach(url, options);
    await travel();
    if (fate === 2) throw new Error("lost after the deed");
    return answer;
  });
}
