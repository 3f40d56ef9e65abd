import assert from "node:assert/strict";
import type { Locator, Page } from "playwright-core";
import { rest } from "./harness";

export interface Point {
  x: number;
  y: number;
}

/** Presses at `from`, holds still for `hold` ms, moves by `by`, and lets go. */
export type Drag = (page: Page, from: Point, by: Point, hold?: number) => Promise<void>;

const STEPS = 10;
const FRAME = 16;
/** An element that hasn't moved for this many frames has come to rest. */
const STILL = 10;

const mouse: Drag = async (page, from, by, hold = 0) => {
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  if (hold) await rest(page, hold);
  for (let step = 1; step <= STEPS; step++) {
    const share = step / STEPS;
    await page.mouse.move(from.x + by.x * share, from.y + by.y * share);
    await page.waitForTimeout(FRAME);
  }
  await page.mouse.up();
};

const finger: Drag = async (page, from, by, hold = 0) => {
  const phone = await page.context().newCDPSession(page);
  const touch = (type: "touchStart" | "touchMove" | "touchEnd", touchPoints: Point[]) =>
    phone.send("Input.dispatchTouchEvent", { type, touchPoints });
  const at = (step: number) => ({ x: from.x + (by.x * step) / STEPS, y: from.y + (by.y * step) / STEPS });
  // Without `hold`, the first step is longer: on a busy machine, the app would otherwise see a long press.
  const first = hold ? 1 : 3;
  const start = touch("touchStart", [from]);
  if (hold) await start.then(() => rest(page, hold));
  for (let step = first; step <= STEPS; step++) {
    await touch("touchMove", [at(step)]);
    await page.waitForTimeout(FRAME);
  }
  await start;
  await touch("touchEnd", []);
  await phone.detach();
};

export const pointers = { mouse, finger };

/** The place of an element once it has stopped moving. */
export async function restingPlace(target: Locator) {
  await target.evaluate(
    (element, frames) =>
      new Promise<void>((resolve) => {
        let [still, before] = [0, ""];
        const look = () => {
          const { x, y } = element.getBoundingClientRect();
          still = `${x} ${y}` === before ? still + 1 : 0;
          before = `${x} ${y}`;
          if (still < frames) requestAnimationFrame(look);
          else resolve();
        };
        look();
      }),
    STILL,
  );
  const place = await target.boundingBox();
  assert(place);
  return place;
}

/** Presses an element where it is seen: no page scrolls to it, and what lies over it takes the press. */
export async function pressInPlace(page: Page, target: Locator) {
  const { x, y, width, height } = await restingPlace(target);
  await page.mouse.click(x + width / 2, y + height / 2);
}
