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

/** German is among them for its long words. */
export const languages = ["en-GB", "de-DE"] as const;
export type Language = (typeof languages)[number];

const english = mergeTexts(en);
const german = mergeTexts(de);
const textsOf = (tables: typeof english) =>
  new Set(Object.values(tables).flatMap((table) => Object.values(table).map((text) => text.toLowerCase())));
const [englishTexts, germanTexts] = [textsOf(english), textsOf(german)];

/** English texts that a German page may show: words that German has, too, and a door bell's name. */
const fixed = new Set(["holidays", "learning", "manual", "minutes", "next", "start", "week", "qr doorbell"]);
const isEnglish = (text: string) => englishTexts.has(text) && !germanTexts.has(text) && !fixed.has(text);

/**
 * Returns a pattern for a button whose English name begins with `name`. One English text may have several
 * translations.
 */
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

/** Returns the parameters that the app hands to a device's pages. Only `__app_id` tells applications apart. */
export function pageParams({ id: itemId, typeName, statuses }: SimulatedRecord) {
  const kind = statuses.find(({ name }) => name === "__app_id")?.value;
  return { itemId, typeName, type: kind ?? typeName, dayId: 1, dayIndex: 0, title: "monday" };
}

/** Opens a phone on which `goTo` and `faultsOf` work. */
export async function openInspected(home: Home, options: Parameters<Home["openApp"]>[0] = {}): Promise<Page> {
  const page = await home.openApp({ signedIn: true, ...options });
  // The pages of devices show nothing before the home is read.
  await page.getByRole("heading").first().waitFor();
  // Without this permission, a question covers the pages that reach for a gate's board.
  await page.context().grantPermissions(["geolocation"]);
  await prepare(page);
  return page;
}

export async function prepare(page: Page | Frame) {
  await findNavigation(page);
  await page.evaluate(axeScript);
}

/** The screen of a common small phone, 360 by 640 px, without the phone's own bars. */
export const shortPhone = { width: 360, height: 568 };

/**
 * Resolves to the texts and controls that stay out of sight however far the page is scrolled, and to pictures that take
 * the room that the page's text needs.
 */
function outOfReach(page: Page | Frame): Promise<string[]> {
  return page.evaluate(() => {
    const controls = "button, input, textarea, [role=button], [role=checkbox], [role=radio]";
    /** How much of a tall element has to be in sight at a time, in px: long texts are read while scrolling. */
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
        // Scrolling can bring the element anywhere between these edges.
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
        // A wheel turns its hidden values into sight.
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
 * Resolves to the faults of a page: what the accessibility checker calls serious, buttons that read out an identifier
 * of the code, English among German, and what is out of reach.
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
