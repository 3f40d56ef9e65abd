import { readFileSync } from "node:fs";
import type axeCore from "axe-core";
import type { Frame, Page } from "playwright-core";
import type { SimulatedRecord } from "../simulator/testing/control";
import { texts as de } from "../src/i18n/languages/de";
import { texts as en } from "../src/i18n/languages/en";
import { mergeTexts } from "../src/i18n/resources";
import type { Home } from "./harness";
import { findNavigation } from "./routes";

declare global {
  var axe: typeof axeCore;
}

const axeScript = readFileSync(require.resolve("axe-core/axe.min.js"), "utf8");

/** The second one for its long words. */
export const languages = ["en-GB", "de-DE"] as const;
export type Language = (typeof languages)[number];

const english = mergeTexts(en);
const german = mergeTexts(de);
const textsOf = (tables: typeof english) =>
  new Set(Object.values(tables).flatMap((table) => Object.values(table).map((text) => text.toLowerCase())));
const [englishTexts, germanTexts] = [textsOf(english), textsOf(german)];

/** The same in every language; the last is what an English phone beside the German one calls the door bell it adds. */
const fixed = new Set(["holidays", "learning", "manual", "minutes", "next", "start", "week", "qr doorbell"]);
const isEnglish = (text: string) => englishTexts.has(text) && !germanTexts.has(text) && !fixed.has(text);

/** What a button's name begins with that begins so in English. One English text may have several translations. */
export function nameIn(language: Language, name: string): RegExp {
  const translate = (text: string) => {
    const found = Object.entries(english).flatMap(([namespace, table]) =>
      Object.entries(table).flatMap(([key, value]) =>
        value.toLowerCase() === text.toLowerCase() ? [german[namespace]?.[key] ?? text] : [],
      ),
    );
    return found.length > 0 ? found : [text];
  };
  const parts = name.split(": ").map((part) => (language === "en-GB" ? [part] : translate(part)));
  const patterns = parts.map((texts) =>
    texts.map((text) => text.replace(/[.*+?^${}()|[\]\\/]/g, "\\$&")).join("|"),
  );
  return new RegExp(`^(${patterns.join("): (")})(?!\\p{L})`, "iu");
}

/** What the app hands to the pages of a device. Applications of one type are of many kinds. */
export function pageParams({ id: itemId, typeName, statuses }: SimulatedRecord) {
  const kind = statuses.find(({ name }) => name === "__app_id")?.value;
  return { itemId, typeName, type: kind ?? typeName, dayId: 1, dayIndex: 0, title: "monday" };
}

/** A phone whose pages can be gone to and looked at. */
export async function openInspected(home: Home, options: Parameters<Home["openApp"]>[0] = {}): Promise<Page> {
  const page = await home.openApp({ signedIn: true, ...options });
  // The pages of devices show nothing before the home is read.
  await page.getByRole("heading").first().waitFor();
  // Without it, pages that reach for a gate's board lie behind a question.
  await page.context().grantPermissions(["geolocation"]);
  await prepare(page);
  return page;
}

export async function prepare(page: Page | Frame) {
  await findNavigation(page);
  await page.evaluate(axeScript);
}

/** What many households have: 360 by 640 px, of which the phone's own bars take their part. */
export const shortPhone = { width: 360, height: 568 };

/** What nobody can read or press, however far the page is scrolled, and pictures in whose place texts should be seen. */
function outOfReach(page: Page | Frame): Promise<string[]> {
  return page.evaluate(() => {
    const controls = "button, input, textarea, [role=button], [role=checkbox], [role=radio]";
    /** Of a longer text, so much in px is enough at a time. */
    const READABLE = 100;
    const holdsText = ({ childNodes }: Element) =>
      [...childNodes].some((node) => node.nodeType === Node.TEXT_NODE && node.textContent?.trim());
    const scrolls = (element: Element) => ["auto", "scroll"].includes(getComputedStyle(element).overflowY);

    const isReached = (element: Element) => {
      let { top, bottom, height } = element.getBoundingClientRect();
      const isSeen = () => bottom - top > Math.min(height, READABLE) - 1;
      for (let around = element.parentElement; around && isSeen(); around = around.parentElement) {
        if (getComputedStyle(around).overflowY === "visible") continue;
        const edges = around.getBoundingClientRect();
        // What scrolls can bring it anywhere between its edges.
        top = scrolls(around) ? edges.top : Math.max(top, edges.top);
        bottom = scrolls(around) ? edges.bottom : Math.min(bottom, edges.bottom);
      }
      top = Math.max(top, 0);
      bottom = Math.min(bottom, innerHeight);
      return isSeen();
    };
    const lost = [...document.querySelectorAll("#root *")].filter(
      (element) =>
        (element.matches(controls) || holdsText(element)) &&
        element.checkVisibility({ visibilityProperty: true }) &&
        // Wheels turn.
        !element.closest("[role=spinbutton] *") &&
        !isReached(element),
    );
    const pictures = [...document.querySelectorAll("[data-testid=guide-picture]:not(:empty)")].filter(
      (picture) => {
        let list = picture.parentElement;
        while (list && !scrolls(list)) list = list.parentElement;
        return list && list.scrollHeight > list.clientHeight + 1;
      },
    );
    return [
      ...lost.map(
        ({ ariaLabel, textContent, tagName }) => `out of reach: ${ariaLabel || textContent || tagName}`,
      ),
      ...pictures.map(() => "a picture has the place of a text"),
    ];
  });
}

/**
 * What a page tells against: serious faults, buttons that read out a name of the code, English among German, and what is
 * out of reach.
 */
export async function faultsOf(page: Page | Frame): Promise<string[]> {
  const { serious, names, language } = await page.evaluate(async () => {
    const { violations } = await axe.run(document, {
      resultTypes: ["violations"],
      // Browsers let keys scroll a text by themselves.
      rules: { "scrollable-region-focusable": { enabled: false } },
    });
    return {
      serious: violations
        .filter(({ impact }) => impact === "serious" || impact === "critical")
        .flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`)),
      names: [...document.querySelectorAll("button, [role=button], [role=link], input")].map(
        (element) => element.getAttribute("aria-label") ?? "",
      ),
      language: navigator.language,
    };
  });
  const codeNames = names.filter((name) => /^[a-z]+[A-Z-]\w+$|\w_\w/.test(name));
  const texts = [...names, await page.locator("body").innerText()].flatMap((text) => text.split(/: |\n/));
  const foreign = language === "de-DE" ? texts.filter((text) => isEnglish(text.trim().toLowerCase())) : [];
  return [
    ...serious,
    ...codeNames.map((name) => `a name of the code: ${name}`),
    ...foreign.map((text) => `English: ${text}`),
    ...(await outOfReach(page)),
  ];
}
