import { type Browser, chromium, type Page } from "playwright-core";
import { findChromium } from "../scripts/lib/programs.mjs";

const flags = [
  "--disable-quic",
  "--no-first-run",
  "--disable-background-networking",
  "--disable-component-update",
  "--disable-sync",
  // Optimising scripts is a sixth of the browser's work, and no page lives long enough to gain from it.
  "--js-flags=--no-opt --no-maglev",
];

/** Chromium heeds only the last `--disable-features`, so this list repeats what Playwright switches off. */
const unwantedFeatures = [
  "AimEnabled",
  "AvoidCorsURLLoaderRestartOnRedirect",
  "AvoidUnnecessaryBeforeUnloadCheckSync",
  "DestroyProfileOnBrowserClose",
  "HttpsFirstBalancedModeAutoEnable",
  "HttpsUpgrades",
  "LensOverlay",
  "MediaRouter",
  "NetworkTimeServiceQuerying",
  "OptimizationHints",
  "PaintHolding",
  "PreconnectToSearch",
  "SuppressFullscreenFromUnfocusedView",
  "ThirdPartyStoragePartitioning",
  // For the address bar's suggestions, the browser would open two more pages for each phone: a third of its work.
  "WebUIOmniboxAimPopup",
  "WebUIOmniboxFullPopup",
  "WebUIOmniboxPopup",
];

export async function launchBrowser(furtherFlags: string[] = []): Promise<Browser> {
  return chromium.launch({
    executablePath: await findChromium(),
    args: [...flags, `--disable-features=${unwantedFeatures.join(",")}`, ...furtherFlags],
  });
}

/** `SLOW=6` makes each phone six times slower: flows have to pass on slow phones, too. */
export async function slowDown(page: Page) {
  const rate = Number(process.env.SLOW ?? 1);
  if (rate === 1) return;
  const session = await page.context().newCDPSession(page);
  await session.send("Emulation.setCPUThrottlingRate", { rate });
}
