import assert from "node:assert/strict";
import { after, before, test } from "node:test";
import type { Page } from "playwright-core";
import { eventually } from "../simulator/testing/eventually";
import { dashboard, type Home, press, rest, startHome, tells } from "./harness";
import { restingPlace } from "./pointers";

const HOUR = 60 * 60 * 1000;

let home: Home;

before(async () => {
  home = await startHome();
});
after(() => home.close());

/** Leaves the app, and opens it again this number of hours later. */
async function sleepOverIt(phone: Page, hours: number, meanwhile?: () => Promise<unknown>) {
  await press(phone, "Home screen");
  const now = (await phone.evaluate(() => Date.now())) + hours * HOUR;
  await phone.clock.setFixedTime(now);
  await home.control.call("POST", "clock", { now });
  await meanwhile?.();
  await press(phone, "Open Kyvo");
}

const stepIntoBeam = async () => {
  const { id } = await home.control.record("Gate");
  await home.control.call("POST", "deeds", { id, deed: "step into its light beam" });
};

test("a list of alerts that stays open overnight shows the right days, and new alerts", async () => {
  await home.control.reset([{ typeName: "Borvane", name: "Gate" }]);
  await stepIntoBeam();
  const { page, app } = await home.openPhone({ signedIn: true });
  await home.control.next({ method: "GET", path: "my/notifications", status: 503, times: 1000 });
  await press(app, "Notifications");
  await app.getByRole("button", { name: "Try again" }).waitFor();
  await home.control.recover();
  await press(app, "Try again");
  const faults = (day: string) => app.getByText(new RegExp(`^${day} at`));
  await faults("today").waitFor();

  await sleepOverIt(page, 24);
  await faults("yesterday").waitFor();
  assert.equal(await faults("today").count(), 0);
  await stepIntoBeam();
  await faults("today").waitFor();
});

test("a curve that stays open overnight is updated, even if the cloud is down when the user opens the app again", async () => {
  await home.control.reset([{ typeName: "KavelaProbe", name: "Probe", statuses: { temperature: "19.4" } }]);
  const { page, app } = await home.openPhone({ signedIn: true });
  await press(app, "Probe: Details");
  const curve = app.locator('path[stroke="#c43a31"]');
  const before = await curve.getAttribute("d");
  await sleepOverIt(page, 30, async () => {
    const { id } = await home.control.record("Probe");
    await home.control.next({ method: "GET", path: `my/graphs/${id}`, hold: "curve", times: 1000 });
  });
  await home.control.untilHeld("curve");
  assert.equal(await curve.getAttribute("d"), before, "the old curve stays until the new one has come");
  await home.control.recover();
  await home.control.letGo("curve");
  await eventually(async () => assert.notEqual(await curve.getAttribute("d"), before));

  const yesterdays = await curve.getAttribute("d");
  await sleepOverIt(page, 30, () =>
    home.control.next({ method: "GET", path: "/services/*", status: 503, times: 5 }),
  );
  await app.getByRole("button", { name: "Try again" }).waitFor();
  assert.equal(await curve.getAttribute("d"), yesterdays);
  await eventually(async () => assert.notEqual(await curve.getAttribute("d"), yesterdays));
});

const settings: [typeName: string, way: string[]][] = [
  ["VDoorBell", ["Device: Details", "Settings"]],
  ["KavelaVDP", ["Device: Details", "Settings"]],
  ["EzspWirePilot", ["Device: Details", "Settings"]],
  ["KavelaPlugIn", ["Device: Details", "Programming: To modify"]],
];

for (const [typeName, way] of settings) {
  test(`the settings of a ${typeName} close when another phone deletes the device`, async () => {
    await home.control.reset([{ typeName, name: "Device" }]);
    const page = await home.openApp({ signedIn: true });
    for (const name of way) await press(page, name);
    await dashboard(page).waitFor({ state: "hidden" });
    const { id } = await home.control.record("Device");
    await tells(page, "Item since deleted!", () => home.control.call("DELETE", `records/${id}`));
    await dashboard(page).waitFor();
  });
}

test("the user drags a card while another phone adds and deletes devices: that card moves, and no other", async () => {
  const plug = (name: string) => ({ typeName: "KavelaPlugIn", name });
  await home.control.reset(["One", "Two", "Three", "Four"].map(plug));
  const page = await home.openApp({ signedIn: true });
  const cards = page.getByRole("heading", { level: 2 });
  const shows = (names: string[]) =>
    eventually(async () => assert.deepEqual(await cards.allTextContents(), names));
  await shows(["One", "Two", "Three", "Four"]);
  const [first, second] = [await restingPlace(cards.first()), await restingPlace(cards.nth(1))];

  const cardHeight = second.y - first.y;
  await page.mouse.move(second.x + 10, second.y + 60);
  await page.mouse.down();
  await rest(page, 2200);
  const { id } = await home.control.record("One");
  await home.control.call("DELETE", `records/${id}`);
  await home.control.call("POST", "records", [plug("Five"), plug("Six")]);
  await rest(page, 1000);
  await page.mouse.move(second.x + 10, second.y + 60 + cardHeight, { steps: 10 });
  await page.mouse.up();
  await shows(["Six", "Five", "Three", "Two", "Four"]);
});
