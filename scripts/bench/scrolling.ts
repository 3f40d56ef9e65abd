/** How smoothly a long list scrolls. */
import type { Page } from "playwright-core";

/** A mid-range phone computes about so many times slower than the machine that measures. */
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
  /** Microseconds that the thread computed: what a busy machine took away doesn't count. */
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
  const browser = await page.context().newCDPSession(page);
  const events: TraceEvent[] = [];
  browser.on("Tracing.dataCollected", ({ value }) => events.push(...(value as unknown as TraceEvent[])));
  const complete = new Promise((resolve) => browser.once("Tracing.tracingComplete", resolve));
  await browser.send("Tracing.start", {
    transferMode: "ReportEvents",
    traceConfig: { includedCategories: ["devtools.timeline", "disabled-by-default-devtools.timeline"] },
  });
  await moveList(page);
  await browser.send("Tracing.end");
  await complete;
  await browser.detach();
  return events;
}

/** The milliseconds that the page's own thread, the one that draws most frames, computed for each frame. */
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
