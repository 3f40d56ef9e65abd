import path from "node:path";
import { buildSync } from "esbuild";
import type { Page } from "playwright-core";
import type { SecureStorage } from "../src/platform/secureStorage/types";

export const demo = { email: "demo@kyvo.test", password: "demo1234" };

/** The app's own store for secrets, as a script for pages that hold nothing of the app. */
const secureStoreScript = buildSync({
  entryPoints: [path.join(__dirname, "../src/platform/secureStorage/index.web.ts")],
  bundle: true,
  format: "iife",
  globalName: "secureStore",
  write: false,
}).outputFiles[0]?.text;

declare const secureStore: { secureStorage: SecureStorage };

export interface KeptOnPhone {
  /** The user signed in at an earlier visit: the app opens the home by itself. */
  signedIn?: boolean;
  /** What the app has kept in `localStorage`. */
  kept?: Record<string, string>;
}

/** Fills a new phone's storage as if the app had been used before, which spares a flow the app's first pages. */
export async function fillStorage(page: Page, origin: string, { signedIn, kept = {} }: KeptOnPhone) {
  if (!signedIn && Object.keys(kept).length === 0) return;
  // Any address of this origin will do, as long as the app doesn't run there.
  await page.goto(`${origin}/_sim/boards`);
  await page.evaluate((entries) => Object.assign(localStorage, entries), kept);
  if (!signedIn) return;
  await page.evaluate(`${secureStoreScript}; globalThis.secureStore = secureStore`);
  await page.evaluate(
    ([server, username, password]) => secureStore.secureStorage.set(server, { username, password }),
    [origin, demo.email, demo.password] as const,
  );
}
