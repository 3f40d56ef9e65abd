/** How smoothly a long list scrolls. */
import type { Page } from "playwright-core";

/** About how many times slower a mid-range phone is than the machine that measures. */
const SLOWNESS = 4;
const FRAME = 1000 / 60;
/** As fast as a user can still read names, in pixels a frame. */
const SPEED = 40;
const FRAMES = 300;

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  ts: number;
  /** CPU time of the thread in microseconds: waiting for a busy machine doesn't count. */
  tdur?: number;
}

function moveList(page: Page) {
  return page.evaluate(
    ([speed, frames]) =>
      new Promise<void>((resolve, reject) => {
        const list = Array.from(document.querySelectorAll("div")).find(
          ({ scrollHeight, clientHeight }) => scrollHeight > 2 * clientHeight && clientHeight > 400,
        );
        if (!list) return reject(new Error("The page shows no long list"));
        let left = frames;
        const step = () => {
          list.scrollBy(0, speed);
          left -= 1;
          if (left > 0) requestAnimationFrame(step);
          else resolve();
        };
        step();
      }),
    [SPEED, FRAMES] as const,
  );
}

async function traceScrolling(page: Page): Promise<TraceEvent[]> {
  const session = await page.context().newCDPSession(page);
  const events: TraceEvent[] = [];
  session.on("Tracing.dataCollected", ({ value }) => events.push(...(value as unknown as TraceEvent[])));
  const complete = new Promise((resolve) => session.once("Tracing.tracingComplete", resolve));
  await session.send("Tracing.start", {
    transferMode: "ReportEvents",
    traceConfig: { includedCategories: ["devtools.timeline", "disabled-by-default-devtools.timeline"] },
  });
  await moveList(page);
  await session.send("Tracing.end");
  await complete;
  await session.detach();
  return events;
}

/** Returns the CPU time of each frame, in ms, on the page's own thread: the one that draws most frames. */
function workOfFrames(events: TraceEvent[]): number[] {
  const threadOf = ({ pid, tid }: TraceEvent) => `${pid} ${tid}`;
  const frames = new Map<string, number>();
  for (const event of events) {
    if (event.name === "Commit") frames.set(threadOf(event), (frames.get(threadOf(event)) ?? 0) + 1);
  }
  const [own] = [...frames].sort(([, one], [, other]) => other - one)[0] ?? [];
  const ofPage = events.filter((event) => threadOf(event) === own).sort((one, other) => one.ts - other.ts);
  const work = [0];
  for (const { name, tdur = 0 } of ofPage) {
    if (name === "Commit") work.push(0);
    else if (name === "RunTask") work[work.length - 1] = (work.at(-1) ?? 0) + tdur / 1000;
  }
  return work;
}

/** Scrolls the page's long list on. Resolves to the share of frames that a phone would have dropped meanwhile. */
export async function droppedFrames(page: Page): Promise<number> {
  const work = workOfFrames(await traceScrolling(page));
  const dropped = work.reduce((sum, time) => sum + Math.floor((time * SLOWNESS) / FRAME), 0);
  return dropped / (FRAMES + dropped);
}
