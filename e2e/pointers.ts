import assert from "node:assert/strict";
import type { Locator, Page } from "playwright-core";

export interface Point {
  x: number;
  y: number;
}

/** Presses at a point, holds still for so long (ms), moves by so much, and lets go. */
export type Drag = (page: Page, from: Point, by: Point, hold?: number) => Promise<void>;

const STEPS = 10;
const FRAME = 16;
/** Longer than a busy machine takes for the next frame. */
const REST = 150;

const mouse: Drag = async (page, from, by, hold = 0) => {
  await page.mouse.move(from.x, from.y);
  await page.mouse.down();
  await page.waitForTimeout(hold);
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
  // One that doesn't rest is on its way at once, however busy the machine is.
  const first = hold ? 1 : 3;
  const start = touch("touchStart", [from]);
  if (hold) await start.then(() => page.waitForTimeout(hold));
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
  let [place, before] = [await target.boundingBox(), Number.NaN];
  while (place && place.x !== before) {
    before = place.x;
    await target.page().waitForTimeout(REST);
    place = await target.boundingBox();
  }
  assert(place);
  return place;
}
