import assert from "node:assert/strict";
import { after, before, beforeEach, test } from "node:test";
import type { Locator, Page } from "playwright-core";
import { type Home, photograph, startHome } from "./harness";
import { type Drag, pointers } from "./pointers";

interface Action {
  name: string;
  mArgs?: { value: unknown }[];
}

interface HomeRecord {
  id: number;
  name: string;
  statuses: { name: string; value: string }[];
}

let home: Home;
let page: Page;
let since = 0;

before(async () => {
  home = await startHome();
  page = await home.openApp({ signedIn: true });
});
after(() => home.close());
beforeEach(async () => {
  since = (await home.control.log()).at(-1)?.n ?? 0;
});

/** The home holds these devices and no others. */
async function furnish(...records: object[]) {
  await home.control.reset(records);
  await page.reload();
  await page.getByRole("switch").or(page.getByRole("slider")).first().waitFor();
}

/** The commands that reached the cloud in this test, as "LEVEL 30". */
async function sentCommands(): Promise<string[]> {
  const said = await home.control.log(since);
  return said
    .filter(({ kind, method }) => kind === "request" && method === "PUT")
    .flatMap(({ body }) => (body as { actions?: Action[] }).actions ?? [])
    .map(({ name, mArgs = [] }) => [name, ...mArgs.map(({ value }) => value)].join(" "));
}

async function until(what: string, isSo: () => Promise<boolean>) {
  const end = Date.now() + 5000;
  while (!(await isSo())) {
    if (Date.now() > end) assert.fail(`Never so: ${what}`);
    await page.waitForTimeout(50);
  }
}

async function statusOf(name: string, status: string) {
  const records = await home.control.call<HomeRecord[]>("GET", "records");
  const record = records.find((candidate) => candidate.name === name);
  return record?.statuses.find((candidate) => candidate.name === status)?.value;
}

async function drag(pointer: Drag, target: Locator, byY: number, offsetY = 0) {
  const box = await target.boundingBox();
  assert(box);
  const from = { x: box.x + box.width / 2, y: box.y + box.height / 2 + offsetY };
  await pointer(page, from, { x: 0, y: byY });
}

const levelOf = async (slider: Locator) => Number(await slider.getAttribute("aria-valuenow"));
const isOn = (name: string) => page.getByRole("switch", { name, checked: true }).waitFor();
const isOff = (name: string) => page.getByRole("switch", { name, checked: false }).waitFor();

test("a button switches its device, and shows what is when the cloud refuses", async () => {
  await furnish(
    { typeName: "KavelaPlugIn", name: "Television" },
    { typeName: "Kavela2ChLight", name: "Kitchen" },
  );
  await page.getByRole("switch", { name: "Television" }).tap();
  await page.getByRole("switch", { name: "Kitchen 2" }).click();
  await isOn("Television");
  await until("both are on", async () =>
    [await statusOf("Television", "status"), await statusOf("Kitchen", "s2")].every((s) => s === "on"),
  );

  await home.control.next({ method: "PUT", path: "/services/velta/my/objects/*", status: 409, times: 2 });
  await page.getByRole("switch", { name: "Television" }).tap();
  await page.getByRole("switch", { name: "Kitchen 2" }).click();
  await isOn("Television");
  await isOn("Kitchen 2");
  assert.deepEqual(await sentCommands(), ["ON", "ON S2", "OFF", "OFF S2"]);
});

for (const [name, pointer] of Object.entries(pointers)) {
  test(`a light is dimmed and warmed by the ${name}`, async () => {
    await furnish({ typeName: "KavelaLight", name: "Floor lamp", statuses: { luminosity: "30" } });
    const [brightness, warmth] = [page.getByRole("slider").first(), page.getByRole("slider").last()];
    await drag(pointer, brightness, -40);
    const chosen = await levelOf(brightness);
    assert(chosen > 60 && chosen < 80, `dimmed to ${chosen}`);
    await until(
      "the lamp is brighter",
      async () => (await statusOf("Floor lamp", "luminosity")) === `${chosen}`,
    );
    await isOn("Floor lamp");

    await drag(pointer, warmth, 300);
    await until("the light is cold", async () => (await statusOf("Floor lamp", "temperature")) === "0");
    assert.deepEqual(await sentCommands(), ["LEVEL 30", `LEVEL ${chosen}`, "TEMP 50", "TEMP 0"]);
  });
}

test("a slide leaves the list where it is, and scrolling changes no device", async () => {
  const lamps = ["One", "Two", "Three", "Four", "Five"];
  await furnish(...lamps.map((name) => ({ typeName: "KavelaLight", name, statuses: { luminosity: "50" } })));
  const slider = page.getByRole("slider").first();
  const heading = page.getByRole("heading", { name: "Two" });
  const place = async () => (await heading.boundingBox())?.y;

  const before = await place();
  await drag(pointers.finger, slider, -40);
  assert.equal(await place(), before);
  const sent = await sentCommands();

  // Beside the thumb on the track, then on the lamp's button.
  await drag(pointers.finger, slider, -60, 45);
  assert.notEqual(await place(), before);
  await drag(pointers.finger, page.getByRole("switch", { name: "Two" }), -60);
  await page.waitForTimeout(300);
  assert.deepEqual(await sentCommands(), sent);
});

test("a shutter travels, and stops where its thumb is touched", async () => {
  await furnish({ typeName: "KavelaModuleShutter", name: "Terrace shutter" });
  const slider = page.getByRole("slider");
  await page.getByRole("button", { name: "Closing" }).click();
  await until("it is on its way", async () => (await levelOf(slider)) > 15);
  await drag(pointers.finger, slider, 0);
  await page.waitForTimeout(1500);
  const stopped = await levelOf(slider);
  assert(stopped > 15 && stopped < 50, `stopped at ${stopped}`);
  await photograph(page, "shutterHalfWay");

  await page.getByRole("button", { name: "Opening" }).click();
  await until("it is open", async () => (await levelOf(slider)) === 0);
  assert.deepEqual(await sentCommands(), ["DOWN", `LEVEL ${stopped}`, `LEVEL ${stopped}`, "UP"]);
});

test("a group commands all its members", async () => {
  await furnish({ typeName: "KavelaPlugIn", name: "Left" }, { typeName: "KavelaPlugIn", name: "Right" });
  const members = await home.control.call<HomeRecord[]>("GET", "records");
  const components = members.filter(({ name }) => ["Left", "Right"].includes(name)).map(({ id }) => id);
  await home.control.call("POST", "records", [{ typeName: "composite", name: "Both", components }]);
  await page.getByRole("switch", { name: "Both" }).tap();
  await Promise.all(["Both", "Left", "Right"].map(isOn));
});

test("a device without power shows it, and takes no command", async () => {
  await furnish({ typeName: "KavelaHeater", name: "Heater", connected: false, statuses: { present: "0" } });
  await page.getByText("Disconnected object").waitFor();
  await page.getByRole("switch", { name: "Heater" }).click({ force: true });
  await page.waitForTimeout(300);
  await isOff("Heater");
  assert.deepEqual(await sentCommands(), []);
});
