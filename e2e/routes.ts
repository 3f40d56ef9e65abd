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
 * Finds the app's navigation in the running page, so that a flow can open any screen directly. React keeps its tree of
 * components at the root element; near the top of the tree, a context holds the navigation.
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

/** Opens a screen, with no other screen behind it. */
export async function goTo(page: Page | Frame, { path, params }: Place) {
  const state = path.reduceRight<object | undefined>(
    (inner, name) => ({ routes: [{ name, params, ...(inner && { state: inner }) }] }),
    undefined,
  );
  await page.evaluate((next) => appNavigation.reset(next), state as object);
}

/** Resolves to the navigators around the open screen, each with its `path` and the `routeNames` that it knows. */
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

/** Resolves once the page has been still for a moment. It doesn't wait long, because some pages never are. */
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
