/** What a household notices: measured in a browser that shows the built app in a simulated home. */
import { readdirSync, readFileSync } from "node:fs";
import path from "node:path";
import { setTimeout as pause } from "node:timers/promises";
import { gzipSync } from "node:zlib";
import type { Page } from "playwright-core";
import { type Home, signIn, startHome } from "../../e2e/harness";
import type { SimulatedRecord } from "../../simulator/testing/control";

const STARTS = 7;
const ROUNDS = 40;
const SHOWN = 10;
const EVENTS_PER_SECOND = 1000;
const SECONDS = 5;
const BATCH = 20;

const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1] ?? 0;

async function openPlugs(home: Home, count: number): Promise<{ page: Page; plugs: SimulatedRecord[] }> {
  const records = Array.from({ length: count }, (_, at) => ({
    typeName: "KavelaPlugIn",
    name: `Plug ${at}`,
  }));
  await home.control.reset(records);
  const page = await home.openApp({ signedIn: true });
  await page.getByRole("switch", { name: `Plug ${SHOWN - 1}`, exact: true }).waitFor({ state: "attached" });
  const all = await home.control.records();
  return { page, plugs: all.filter(({ name }) => name.startsWith("Plug ")) };
}

/** Resolves once the card of a plug shows a state. It watches the card, for asking again and again costs time too. */
function cardShows(page: Page, name: string, isOn: boolean) {
  return page.evaluate(
    ([label, checked]) =>
      new Promise<void>((resolve) => {
        const card = document.querySelector(`[role=switch][aria-label="${label}"]`);
        const look = () => card?.getAttribute("aria-checked") === checked && resolve();
        if (card) new MutationObserver(look).observe(card, { attributes: true });
        look();
      }),
    [name, String(isOn)] as const,
  );
}

/** Milliseconds of the page's main thread for one status event, from its frame to the redrawn card. */
async function costOfEvent(home: Home, count: number): Promise<number> {
  const { page, plugs } = await openPlugs(home, count);
  const shown = plugs.slice(0, SHOWN);
  const browser = await page.context().newCDPSession(page);
  await browser.send("Performance.enable");
  const busy = async () => {
    const { metrics } = await browser.send("Performance.getMetrics");
    return (metrics.find(({ name }) => name === "TaskDuration")?.value ?? 0) * 1000;
  };
  const costs: number[] = [];
  for (let round = 1; round <= ROUNDS; round++) {
    const isOn = round % 2 === 1;
    const before = await busy();
    const redrawn = shown.map(({ name }) => cardShows(page, name, isOn));
    await Promise.all(shown.map(({ id }) => home.control.report(id, "status", isOn ? "on" : "off")));
    await Promise.all(redrawn);
    costs.push((await busy()) - before);
  }
  await page.context().close();
  return median(costs) / SHOWN;
}

async function timeToFirstCard(home: Home): Promise<number> {
  await home.control.reset();
  const page = await home.openApp();
  await page.addInitScript(() => {
    const look = () => {
      if (!document.querySelector("[role=switch]")) return;
      observer.disconnect();
      requestAnimationFrame(() => performance.mark("card"));
    };
    const observer = new MutationObserver(look);
    observer.observe(document, { childList: true, subtree: true });
  });
  await signIn(page);
  const times: number[] = [];
  for (let start = 0; start < STARTS; start++) {
    await page.reload();
    const mark = await page.waitForFunction(() => performance.getEntriesByName("card")[0]?.startTime);
    times.push((await mark.jsonValue()) as number);
  }
  await page.context().close();
  return median(times);
}

/** The longest time for which a tap would have had to wait, and how many events came a second. */
async function longestBlock(home: Home): Promise<{ blocked: number; rate: number }> {
  const { page, plugs } = await openPlugs(home, 1000);
  await page.evaluate(() => {
    const state = globalThis as unknown as { blocked: number };
    state.blocked = 0;
    let last = performance.now();
    const tick = () => {
      const now = performance.now();
      state.blocked = Math.max(state.blocked, now - last);
      last = now;
      setTimeout(tick);
    };
    tick();
  });
  const start = performance.now();
  const total = EVENTS_PER_SECOND * SECONDS;
  for (let sent = 0; sent < total; sent += BATCH) {
    const events = Array.from({ length: BATCH }, (_, at) => sent + at);
    await Promise.all(
      events.map((event) =>
        home.control.report(plugs[event % 1000]?.id ?? 0, "status", event % 2000 < 1000 ? "on" : "off"),
      ),
    );
    await pause(start + ((sent + BATCH) * 1000) / EVENTS_PER_SECOND - performance.now());
  }
  const rate = total / ((performance.now() - start) / 1000);
  const blocked = await page.evaluate(() => (globalThis as unknown as { blocked: number }).blocked);
  await page.context().close();
  return { blocked, rate };
}

function scriptSize(): number {
  const folder = path.join(__dirname, "../../dist/web/_expo/static/js/web");
  const [first] = readdirSync(folder).filter((file) => /^index.*\.js$/.test(file));
  return gzipSync(readFileSync(path.join(folder, first ?? ""))).length;
}

async function main() {
  const home = await startHome();
  try {
    const few = await costOfEvent(home, SHOWN);
    const many = await costOfEvent(home, 1000);
    console.log(
      `One status event, from frame to redrawn card: ${(many / few).toFixed(2)} times as long with 1,000 devices as with 10`,
      `(${many.toFixed(2)} ms against ${few.toFixed(2)} ms)`,
    );
    console.log(`Time to the first card: ${(await timeToFirstCard(home)).toFixed(0)} ms`);
    const { blocked, rate } = await longestBlock(home);
    console.log(
      `Longest blocked stretch with 1,000 devices and ${rate.toFixed(0)} events a second: ${blocked.toFixed(0)} ms`,
    );
    console.log(`Script of the first load, compressed: ${(scriptSize() / 1024).toFixed(0)} KiB`);
  } finally {
    await home.close();
  }
}

void main();
