/** What a household notices: measured in a browser that shows the built app in a simulated home. */
import { setTimeout as pause } from "node:timers/promises";
import { gzipSync } from "node:zlib";
import type { Page } from "playwright-core";
import { type Home, signIn, startHome } from "../../e2e/harness";
import type { SimulatedRecord } from "../../simulator/testing/control";
import { droppedFrames } from "./scrolling";

const STARTS = 7;
const ROUNDS = 30;
const SHOWN = 10;
/** With this many plugs, the last ones lie below what the list draws. */
const UNSEEN = 60;
/** How long events take to reach the store, in ms. The app gathers a device's events for a quarter of a second. */
const GATHERING = 400;
const EVENTS_PER_SECOND = 1000;
const SECONDS = 5;
const BATCH = 20;
const SCROLLS = 9;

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

/** Resolves once the card of a plug shows a state. It watches the card, because repeated questions would cost time. */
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

interface Subject {
  page: Page;
  /** Sends status events for some plugs, and resolves to the milliseconds of the page's main thread that each took. */
  costOfEvents(isOn: boolean): Promise<number>;
}

/** With `isShown`, the events are for plugs whose cards are drawn. Otherwise, they change only the store. */
async function openSubject(home: Home, count: number, isShown: boolean): Promise<Subject> {
  const { page, plugs } = await openPlugs(home, count);
  const chosen = isShown ? plugs.slice(0, SHOWN) : plugs.slice(-SHOWN);
  const browser = await page.context().newCDPSession(page);
  await browser.send("Performance.enable");
  const busy = async () => {
    const { metrics } = await browser.send("Performance.getMetrics");
    return (metrics.find(({ name }) => name === "TaskDuration")?.value ?? 0) * 1000;
  };
  return {
    page,
    async costOfEvents(isOn) {
      const before = await busy();
      const redrawn = isShown ? chosen.map(({ name }) => cardShows(page, name, isOn)) : [pause(GATHERING)];
      await Promise.all(chosen.map(({ id }) => home.control.report(id, "status", isOn ? "on" : "off")));
      await Promise.all(redrawn);
      return ((await busy()) - before) / SHOWN;
    },
  };
}

/** Measures a home of many devices and one of few in turn, so that a busy machine slows both alike. */
async function compareHomes(many: Home, few: Home, isShown: boolean) {
  const subjects = [
    await openSubject(many, 1000, isShown),
    await openSubject(few, isShown ? SHOWN : UNSEEN, isShown),
  ] as const;
  const costs: [number[], number[]] = [[], []];
  for (let round = 0; round < ROUNDS; round++) {
    for (const at of [0, 1] as const) costs[at].push(await subjects[at].costOfEvents(round % 2 === 0));
  }
  for (const { page } of subjects) await page.context().close();
  const [manyCost, fewCost] = [median(costs[0]), median(costs[1])];
  return `${(manyCost / fewCost).toFixed(2)} times as long with 1,000 devices as with few (${manyCost.toFixed(2)} ms against ${fewCost.toFixed(2)} ms)`;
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

/** Scrolls the cards of a large home and a plain list of text in turn. */
async function compareScrolling(home: Home, other: Home) {
  await home.control.reset("large");
  const cards = await home.openApp({ signedIn: true });
  await cards.getByRole("switch").first().waitFor({ state: "attached" });
  const plain = await other.openApp({ path: "#PlainList" });
  await plain.getByText("Row 1", { exact: true }).waitFor();
  // A phone has no pointer that hovers over the cards running past.
  for (const page of [cards, plain]) await page.mouse.move(0, 0);
  const shares: [number[], number[]] = [[], []];
  for (let scroll = 0; scroll < SCROLLS; scroll++) {
    shares[0].push(await droppedFrames(cards));
    shares[1].push(await droppedFrames(plain));
  }
  for (const page of [cards, plain]) await page.context().close();
  const [ofCards, ofPlain] = [median(shares[0]), median(shares[1])];
  const percent = (share: number) => `${(share * 100).toFixed(1)} %`;
  return `${percent(ofCards)} of the frames dropped, ${percent(ofPlain)} with a plain list: ${(ofCards / ofPlain).toFixed(2)} times as many`;
}

/** Every script that the start page loads, compressed. */
async function scriptSize(home: Home): Promise<number> {
  const page = await home.openApp();
  await page.getByRole("button").first().waitFor();
  const addresses = await page.evaluate(() => Array.from(document.scripts, ({ src }) => src).filter(Boolean));
  await page.context().close();
  const scripts = await Promise.all(addresses.map(async (address) => (await fetch(address)).arrayBuffer()));
  return scripts.reduce((sum, script) => sum + gzipSync(Buffer.from(script)).length, 0);
}

async function main() {
  const [home, smallHome] = [await startHome(), await startHome()];
  try {
    console.log(`One status event, from frame to redrawn card: ${await compareHomes(home, smallHome, true)}`);
    console.log(`One status event, from frame to store: ${await compareHomes(home, smallHome, false)}`);
    console.log(`Time to the first card: ${(await timeToFirstCard(home)).toFixed(0)} ms`);
    const { blocked, rate } = await longestBlock(home);
    console.log(
      `Longest blocked stretch with 1,000 devices and ${rate.toFixed(0)} events a second: ${blocked.toFixed(0)} ms`,
    );
    console.log(`Scrolling 1,000 cards on a slow phone: ${await compareScrolling(home, smallHome)}`);
    console.log(`Scripts of the first load, compressed: ${((await scriptSize(home)) / 1024).toFixed(0)} KiB`);
  } finally {
    await home.close();
    await smallHome.close();
  }
}

void main();
