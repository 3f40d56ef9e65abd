import { setImmediate as turn } from "node:timers/promises";
import { noteSignOut } from "../session/signOuts";
import { isAsking, nodeFetch } from "./nodeFetch";
import { hearAll } from "./nodeSocket";

type Request = Parameters<typeof fetch>;

const answer = (status: number, text: string) =>
  ({ status, headers: new Map() as unknown, text: async () => text }) as Response;

/** Whoever waits for nothing more still reaches the cloud. */
const carry = (...[url, options]: Request) => nodeFetch(String(url), { ...options, signal: undefined });

async function lose(...request: Request): Promise<Response> {
  await carry(...request);
  throw new Error("lost");
}

/** How a request can end badly. After those that are the last ones, none gets through. */
export const faults = {
  refused: async () => answer(500, ""),
  late: async (...request: Request) => {
    setTimeout(carry, 45_000, ...request);
    throw new Error("timed out");
  },
  "lost after the deed": lose,
  "broken off": async (...request: Request) => {
    const text = await (await carry(...request)).text();
    return answer(200, text.slice(0, text.length / 2));
  },
  "the last before the network goes": lose,
  "the last before the app is closed": (...request: Request) => {
    noteSignOut();
    return lose(...request);
  },
};

export type Fault = keyof typeof faults;

/** Has all requests get through, but for one of the next ones. Answers whether it was made. */
export function spoil(fault?: Fault, at = 0): () => boolean {
  let count = 0;
  globalThis.fetch = (...request) => {
    count += 1;
    if (fault && count === at) return faults[fault](...request);
    const isCut = fault?.startsWith("the last") && count > at;
    return isCut ? Promise.reject(new Error("offline")) : carry(...request);
  };
  return () => count >= at;
}

/** From now on time passes only when it is told to, but requests take the time that they take. */
export function holdTime() {
  jest.useFakeTimers({ doNotFake: ["setImmediate", "nextTick", "queueMicrotask", "performance"] });
}

export function releaseTime() {
  globalThis.fetch = nodeFetch as typeof fetch;
  jest.useRealTimers();
}

/** Lets time pass, and all arrive that is asked and told meanwhile, however long the machine takes for it. */
export async function pass(milliseconds: number) {
  await jest.advanceTimersByTimeAsync(milliseconds);
  do {
    for (let quiet = 0; quiet < 3; quiet = isAsking() ? 0 : quiet + 1) await turn();
    await hearAll();
    await turn();
  } while (isAsking());
}

/** Lets time pass until some work has ended. */
export async function finish<T>(work: Promise<T>): Promise<T> {
  let isDone = false;
  const end = () => {
    isDone = true;
  };
  work.then(end, end);
  while (!isDone) await pass(100);
  return work;
}

/** Lets time pass in short steps: of a longer one, all would find its requests timed out that begins in the midst of it. */
export async function passMinutes(minutes: number) {
  for (let seconds = 0; seconds < 60 * minutes; seconds += 4) await pass(4000);
}
