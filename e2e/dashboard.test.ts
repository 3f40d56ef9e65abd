import assert from "node:assert/strict";
import { after, before, test } from "node:test";
import type { Page } from "playwright-core";
import { eventually } from "../simulator/testing/eventually";
import { byTestId, dashboard, gone, type Home, openMenuRow, photograph, startHome, tells } from "./harness";
import { pointers, restingPlace } from "./pointers";

let home: Home;

before(async () => {
  home = await startHome();
});
after(() => home.close());

const plug = (name: string, fields = {}) => ({ typeName: "KavelaPlugIn", name, ...fields });

async function openHome(...records: object[]) {
  await home.control.reset(records);
  return home.openApp({ signedIn: true });
}

const cards = (page: Page) => page.getByRole("heading", { level: 2 });

/** Waits until the dashboard holds these cards, top to bottom. */
function shows(page: Page, names: string[]) {
  return eventually(async () => assert.deepEqual(await cards(page).allTextContents(), names));
}

for (const [name, drag] of Object.entries(pointers)) {
  test(`cards keep the order into which the ${name} has dragged them, and new devices come first`, async () => {
    const page = await openHome(plug("One"), plug("Two"), plug("Three"));
    await shows(page, ["One", "Two", "Three"]);
    const place = await restingPlace(cards(page).first());
    // With its text selected, a browser could drag the text away in place of the card.
    await page.keyboard.press("ControlOrMeta+A");
    await drag(page, { x: place.x + 10, y: place.y + 60 }, { x: 0, y: 260 }, 2200);
    await shows(page, ["Two", "One", "Three"]);

    await page.reload();
    await shows(page, ["Two", "One", "Three"]);
    await home.control.call("POST", "records", [plug("Four")]);
    await shows(page, ["Four", "Two", "One", "Three"]);
    await page.reload();
    await shows(page, ["Four", "Two", "One", "Three"]);
  });
}

test("a card says that its device or the network is gone; that hides nothing on it, and moves no card", async () => {
  const page = await openHome({ typeName: "KavelaWirePilot", name: "Radiator" }, plug("Lamp"));
  const offline = page.getByText("Disconnected object");
  const noNetwork = page.getByText("You are not connected to a network");
  const lowest = page.getByText("Program", { exact: true });
  const lamp = page.getByRole("heading", { name: "Lamp" });
  const places = () => Promise.all([lowest, lamp].map(restingPlace));
  const before = await places();
  const { id } = await home.control.record("Radiator");

  await home.control.report(id, "present", "0");
  await offline.waitFor();
  assert.equal(await offline.count(), 1);
  assert.deepEqual(await places(), before);
  const [notice, label] = await Promise.all([offline.boundingBox(), lowest.boundingBox()]);
  assert(
    notice && label && notice.y >= label.y + label.height,
    "the notice lies below the card's lowest text",
  );

  await page.context().setOffline(true);
  await noNetwork.first().waitFor();
  assert.equal(await noNetwork.count(), 2);
  assert.equal(await offline.count(), 0);
  assert.deepEqual(await places(), before);
  await photograph(page, "dashboardWithoutNetwork");

  await page.context().setOffline(false);
  await offline.waitFor();
  assert.equal(await noNetwork.count(), 0);
  await home.control.report(id, "present", "1");
  await gone(offline);
  assert.deepEqual(await places(), before);
});

test("hidden devices have no card; without any card, the home invites its user to add a device", async () => {
  const page = await openHome(plug("Lamp"), plug("Pump", { flags: { hidden: true } }));
  await shows(page, ["Lamp"]);
  const lamp = await home.control.record("Lamp");
  await home.control.call("DELETE", `records/${lamp.id}`);
  await page.getByText("Add a device").click();
  await page.getByRole("heading", { name: "Add a product", level: 1 }).waitFor();
});

test("a gate far down the list asks for maintenance on every phone, until one phone has reported it as done", async () => {
  const lamps = Array.from({ length: 30 }, (_, at) => plug(`Lamp ${at}`));
  const gate = { typeName: "Borvane", name: "Gate", maintenance: { interventionNeeded: true } };
  const page = await openHome(...lamps, gate);
  const doneOn = (phone: Page) => phone.getByRole("button", { name: "It's done !" });
  const done = doneOn(page);
  const otherPhone = await home.openApp({ signedIn: true });
  await doneOn(otherPhone).waitFor();
  await home.control.next({ method: "PUT", path: "/services/velta/my/objects/*", status: 409 });
  await tells(page, "Gate: the command was not carried out", () => done.click());
  await done.click();
  for (const phone of [page, otherPhone]) await gone(doneOn(phone));
});

test("the menu opens on any width, and pages keep to a column that is easy to read", async () => {
  const page = await home.openApp({ signedIn: true });
  for (const width of [320, 820, 1280]) {
    await page.setViewportSize({ width, height: 844 });
    await openMenuRow(page, "Customer service");
    // Checked repeatedly, because the page slides in.
    await eventually(async () => {
      const button = await page.getByRole("button", { name: "Send an email" }).boundingBox();
      assert.ok(button && button.width <= 600 && Math.abs(button.x + button.width / 2 - width / 2) < 2);
    });
    await byTestId(page, "header-back").click();
    await dashboard(page).waitFor();
  }
});
