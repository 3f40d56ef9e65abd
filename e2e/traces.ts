import { mkdir, writeFile } from "node:fs/promises";
import path from "node:path";
import { setTimeout as pause } from "node:timers/promises";
import type { Browser, Page, Request } from "playwright-core";
import type { controlOf } from "../simulator/testing/control";

const folder = path.join(__dirname, "output/failures");
/** How many lines are kept for each phone: enough to show what led to a failure. */
const KEPT = 300;
const LONGEST = 500;
const WATCHING_TIME = 1000;
const PATIENCE = 10_000;

interface Line {
  at: number;
  text: string;
}

export interface Trace {
  page: Page;
  lines: Line[];
  control: ReturnType<typeof controlOf>;
}

/** Runs in the page: writes each press and each click that comes of it to the console. */
function tellPresses() {
  for (const type of ["pointerdown", "click", "keydown"])
    addEventListener(
      type,
      (event) => {
        const target = event.target as Element;
        const named = target.closest?.("[aria-label], [data-testid], button, [role]") ?? target;
        const name = named.getAttribute?.("aria-label") ?? named.getAttribute?.("data-testid");
        const text = name ?? named.textContent?.slice(0, 60);
        console.debug(`${type}${event instanceof KeyboardEvent ? ` ${event.key}` : ""} on "${text}"`);
      },
      true,
    );
}

const nameOf = (request: Request) => `${request.method()} ${request.url().replace(/^http:..[^/]+/, "")}`;

/** Remembers what happens on a phone, in case its test fails. */
export async function follow(page: Page, control: Trace["control"]): Promise<Trace> {
  const lines: Line[] = [];
  const note = (text: string) => {
    lines.push({ at: Date.now(), text: text.slice(0, LONGEST) });
    if (lines.length > KEPT) lines.shift();
  };
  await page.addInitScript(tellPresses);
  page.on("console", (message) => note(`${message.type()}: ${message.text()}`));
  page.on("pageerror", (error) => note(`thrown: ${error.stack ?? error}`));
  page.on("crash", () => note("the page has crashed"));
  page.on("framenavigated", (frame) => note(`shows ${frame.url()}`));
  page.on("request", (request) => note(`asks ${nameOf(request)} ${request.postData() ?? ""}`));
  page.on("response", (response) => note(`is answered ${response.status()} ${nameOf(response.request())}`));
  page.on("requestfailed", (request) => note(`${request.failure()?.errorText} ${nameOf(request)}`));
  return { page, lines, control };
}

/** What went over the event channel and over Bluetooth. */
async function heardAtHome({ control }: Trace): Promise<Line[]> {
  const log = await control.log().catch(() => []);
  return log
    .filter(({ kind }) => kind !== "request")
    .slice(-KEPT)
    .map(({ at, kind, text, body, board, code, value }) => ({
      at,
      text: `${kind} ${text ?? JSON.stringify(body ?? { board, code, value })}`.slice(0, LONGEST),
    }));
}

/** Resolves to the load of the browser's processes: it shows whether a page waits or is in an endless loop. */
async function workOf(browser: Browser | null): Promise<string> {
  const session = await browser?.newBrowserCDPSession();
  if (!session) return "";
  const measure = async () => (await session.send("SystemInfo.getProcessInfo")).processInfo;
  const before = new Map((await measure()).map(({ id, cpuTime }) => [id, cpuTime]));
  await pause(WATCHING_TIME);
  return (await measure())
    .map(({ id, type, cpuTime }) => {
      const seconds = cpuTime - (before.get(id) ?? cpuTime);
      return `${type} ${Math.round((seconds * 100_000) / WATCHING_TIME)} %`;
    })
    .join(", ");
}

async function write(trace: Trace, name: string) {
  const work = await Promise.race([
    workOf(trace.page.context().browser()),
    pause(PATIENCE, "The browser doesn't answer"),
  ]);
  const lines = [...trace.lines, ...(await heardAtHome(trace))].sort((one, other) => one.at - other.at);
  const said = lines.map(({ at, text }) => `${new Date(at).toISOString().slice(11, -1)} ${text}`);
  await writeFile(path.join(folder, `${name}.txt`), [trace.page.url(), work, "", ...said, ""].join("\n"));
  await trace.page.screenshot({ path: path.join(folder, `${name}.png`), timeout: PATIENCE });
}

/** Writes each phone's picture, address and story to files, and resolves to where they lie. */
export async function leaveTraces(test: string, traces: Trace[]): Promise<string> {
  const name = test.replace(/\W+/g, "-").slice(0, 80);
  const open = traces.filter(({ page }) => !page.isClosed());
  await mkdir(folder, { recursive: true });
  // A page that hangs can't be photographed, which must not keep the others from being written.
  await Promise.allSettled(open.map((trace, index) => write(trace, `${name}-${index + 1}`)));
  return path.join(folder, `${name}-*`);
}
