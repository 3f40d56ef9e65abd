import type { Frame, Page } from "playwright-core";

/** What a browser flow needs of the app's navigation. */
interface Navigation {
  getRootState(): NavigationState;
  reset(state: object): void;
}

export interface NavigationState {
  routeNames: string[];
  routes: { name: string; state?: NavigationState }[];
}

declare global {
  var appNavigation: Navigation;
}

/**
 * Finds the app's navigation in the running page, so that a flow can stand on any screen without the way there. React
 * keeps what it draws at the root element; the navigation is handed down from near the top of it.
 */
export async function findNavigation(page: Page | Frame) {
  await page.evaluate(() => {
    const root = document.getElementById("root") as unknown as Record<string, Fiber>;
    const key = Object.keys(root).find((name) => name.startsWith("__reactContainer"));
    const waiting = [key && root[key]];
    while (waiting.length > 0) {
      const fiber = waiting.pop();
      if (!fiber) continue;
      const given = fiber.memoizedProps?.value;
      if (given?.getRootState && given.reset) {
        globalThis.appNavigation = given as Navigation;
        return;
      }
      waiting.push(fiber.sibling, fiber.child);
    }
    throw new Error("The page holds no navigation");
  });
}

interface Fiber {
  memoizedProps?: { value?: Partial<Navigation> };
  child?: Fiber;
  sibling?: Fiber;
}

/** A screen by the routes that lead to it, outermost first; each of them gets the parameters. */
export interface Place {
  path: string[];
  params?: object;
}

/** Shows a screen, alone in each of its navigators. */
export async function goTo(page: Page | Frame, { path, params }: Place) {
  const state = path.reduceRight<object | undefined>(
    (inner, name) => ({ routes: [{ name, params, ...(inner && { state: inner }) }] }),
    undefined,
  );
  await page.evaluate((next) => appNavigation.reset(next), state as object);
}

/** The navigators on the way to the screen in front, each with its own path and the routes that it knows. */
export function openNavigators(page: Page) {
  return page.evaluate(() => {
    const found: { path: string[]; routeNames: string[] }[] = [];
    const collect = (state: NavigationState | undefined, path: string[]) => {
      if (state?.routeNames) found.push({ path, routeNames: state.routeNames });
      for (const route of state?.routes ?? []) collect(route.state, [...path, route.name]);
    };
    collect(appNavigation.getRootState(), []);
    return found;
  });
}

/** Resolves once nothing has changed on the page for a while, or when something on it never rests. */
export function untilStill(page: Page | Frame) {
  return page.evaluate(
    ({ quiet, patience }) =>
      new Promise<void>((resolve) => {
        const rest = () => {
          observer.disconnect();
          clearTimeout(calm);
          clearTimeout(end);
          resolve();
        };
        let calm = setTimeout(rest, quiet);
        const end = setTimeout(rest, patience);
        const observer = new MutationObserver(() => {
          clearTimeout(calm);
          calm = setTimeout(rest, quiet);
        });
        observer.observe(document, { subtree: true, childList: true, attributes: true, characterData: true });
      }),
    { quiet: 200, patience: 800 },
  );
}
