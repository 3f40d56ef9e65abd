import assert from "node:assert/strict";
import { after, before, test } from "node:test";
import type { Locator, Page } from "playwright-core";
import { eventually } from "../simulator/testing/eventually";
import { type Home, photograph, press, rest, startHome } from "./harness";
import { type Drag, pointers, pressInPlace, restingPlace } from "./pointers";

let home: Home;
let page: Page;

before(async () => {
  home = await startHome();
  page = await home.openApp({ signedIn: true });
});
after(() => home.close());

/** Makes a home with these devices only. */
async function furnish(...records: object[]) {
  await home.control.reset(records);
  await page.reload();
  await page.getByRole("heading", { level: 2 }).first().waitFor();
}

/** Waits until a device reports this. */
const reports = (name: string, status: string, value: string) =>
  eventually(async () => assert.equal(await home.control.statusOf(name, status), value));

/** How long a finger rests on a thumb before it drags, in ms: longer than the app asks for. */
const REST = 300;

async function drag(pointer: Drag, target: Locator, byY: number, offsetY = 0, rest = REST) {
  const box = await restingPlace(target);
  const from = { x: box.x + box.width / 2, y: box.y + box.height / 2 + offsetY };
  await pointer(page, from, { x: 0, y: byY }, rest);
}

/** How far a finger moves that only touches a thumb, in px. */
const TREMBLE = 4;

const levelOf = async (slider: Locator) => Number(await slider.getAttribute("aria-valuenow"));
const showsOn = (name: string) => page.getByRole("switch", { name, checked: true }).waitFor();

test("a button switches its device, and shows the device's real state when the cloud refuses", async () => {
  await furnish(
    { typeName: "KavelaPlugIn", name: "Television" },
    { typeName: "Kavela2ChLight", name: "Kitchen" },
  );
  await page.getByRole("switch", { name: "Television" }).tap();
  await page.getByRole("switch", { name: "Kitchen 2" }).click();
  await showsOn("Television");
  await reports("Television", "status", "on");
  await reports("Kitchen", "s2", "on");

  await home.control.next({ method: "PUT", path: "/services/velta/my/objects/*", status: 409, times: 2 });
  await page.getByRole("switch", { name: "Television" }).tap();
  await page.getByRole("switch", { name: "Kitchen 2" }).click();
  await showsOn("Television");
  await showsOn("Kitchen 2");
  // What is sent to one device may overtake what is sent to the other.
  assert.deepEqual((await home.control.commands()).sort(), ["OFF", "OFF S2", "ON", "ON S2"]);
});

for (const [name, pointer] of Object.entries(pointers)) {
  test(`by ${name}, the user changes a light's brightness and warmth`, async () => {
    await furnish({ typeName: "KavelaLight", name: "Floor lamp", statuses: { luminosity: "30" } });
    const [brightness, warmth] = [page.getByRole("slider").first(), page.getByRole("slider").last()];
    await drag(pointer, brightness, -40);
    const chosen = await levelOf(brightness);
    assert(chosen > 60 && chosen < 80, `the lamp shines at 60 to 80 %, not ${chosen}`);
    await reports("Floor lamp", "luminosity", `${chosen}`);
    await showsOn("Floor lamp");

    await drag(pointer, warmth, 300);
    await reports("Floor lamp", "temperature", "0");
    const sent = ["LEVEL 30", `LEVEL ${chosen}`, "TEMP 50", "TEMP 0"];
    assert.deepEqual(await home.control.commands(), sent);
    // The thumb is pushed against its end.
    await drag(pointer, warmth, 40);
    await eventually(async () =>
      assert.deepEqual(await home.control.commands(), [...sent, "TEMP 0", "TEMP 0"]),
    );
  });
}

test("a lamp that takes a colour, but stays dark, isn't shown as lit before it says so", async () => {
  await furnish({ typeName: "KavelaLight", name: "Bedside lamp" });
  await home.control.pace("real");
  await press(page, "Bedside lamp: Details");
  await press(page, "Passion");
  await reports("Bedside lamp", "color", "#ff0000");
  assert.equal(await page.getByRole("switch", { name: "Bedside lamp", checked: true }).count(), 0);
  const { id } = await home.control.record("Bedside lamp");
  await home.control.report(id, "status", "on");
  await page.getByRole("switch", { name: "Bedside lamp", checked: true }).last().waitFor();
});

test("moving a slider doesn't scroll the list, and scrolling over a slider or a button changes no device", async () => {
  const lamps = ["One", "Two", "Three", "Four", "Five"];
  await furnish(...lamps.map((name) => ({ typeName: "KavelaLight", name, statuses: { luminosity: "50" } })));
  const slider = page.getByRole("slider").first();
  const heading = page.getByRole("heading", { name: "Two" });
  const place = async () => (await heading.boundingBox())?.y;

  const before = await place();
  await drag(pointers.finger, slider, -40);
  assert.equal(await place(), before);
  const sent = await eventually(async () => {
    const commands = await home.control.commands();
    assert.deepEqual(commands, ["LEVEL 50", `LEVEL ${await levelOf(slider)}`]);
    return commands;
  });

  // The finger scrolls from the track beside the thumb, from the thumb without a rest, then from the lamp's button.
  await drag(pointers.finger, slider, -60, 45, 0);
  const scrollsFrom = async (from?: number) => eventually(async () => assert.notEqual(await place(), from));
  await scrollsFrom(before);
  const scrolled = await place();
  await drag(pointers.finger, slider, -40, 0, 0);
  await scrollsFrom(scrolled);
  await drag(pointers.finger, page.getByRole("switch", { name: "Two" }), -60, 0, 0);
  await rest(page, 300);
  assert.deepEqual(await home.control.commands(), sent);
});

test("a moving shutter stops when its thumb is touched; once it stands still, a touch does nothing", async () => {
  await furnish({ typeName: "KavelaModuleShutter", name: "Terrace shutter" });
  const slider = page.getByRole("slider");
  await home.control.standStill();
  await page.getByRole("button", { name: "Closing" }).click();
  await eventually(async () => assert.deepEqual(await home.control.commands(), ["DOWN"]));
  await home.control.pass(4000);
  await eventually(async () => assert((await levelOf(slider)) > 15));
  await drag(pointers.finger, slider, TREMBLE);
  const stopped = await eventually(async () => {
    const level = await levelOf(slider);
    assert.deepEqual((await home.control.commands()).slice(1), [`LEVEL ${level}`]);
    return level;
  });
  assert(stopped > 15 && stopped < 50, `the shutter stops at 15 to 50 %, not ${stopped}`);
  await photograph(page, "shutterHalfWay");

  await home.control.standStill(false);
  await page.getByRole("button", { name: "Opening" }).click();
  await eventually(async () => assert.equal(await levelOf(slider), 0));
  // Once the shutter stands still, a touch sends no command.
  await reports("Terrace shutter", "status", "up");
  await drag(pointers.finger, slider, TREMBLE);
  await rest(page, REST);
  assert.deepEqual(await home.control.commands(), ["DOWN", `LEVEL ${stopped}`, "UP"]);
});

test("on its own page, a shutter follows a quick pull at its thumb, but no touch and no scroll beside it", async () => {
  await furnish({ typeName: "KavelaModuleShutter", name: "Terrace shutter" });
  await press(page, "Terrace shutter: Details");
  const slider = page.getByRole("slider").last();
  await drag(pointers.finger, slider, -50, 60, 0);
  await drag(pointers.finger, slider, TREMBLE);
  await drag(pointers.finger, slider, 60, 0, 0);
  await eventually(async () => {
    const level = await levelOf(slider);
    assert(level > 40 && level < 65, `the shutter is to go to 40 to 65 %, not ${level}`);
    assert.deepEqual(await home.control.commands(), ["LEVEL 0", `LEVEL ${level}`]);
  });
});

test("a group's switch switches all its members", async () => {
  await furnish({ typeName: "KavelaPlugIn", name: "Left" }, { typeName: "KavelaPlugIn", name: "Right" });
  const members = await Promise.all(["Left", "Right"].map(home.control.record));
  const components = members.map(({ id }) => id);
  await home.control.call("POST", "records", [{ typeName: "composite", name: "Both", components }]);
  await page.getByRole("switch", { name: "Both" }).tap();
  await Promise.all(["Both", "Left", "Right"].map(showsOn));

  await page.getByRole("switch", { name: "Both" }).dblclick();
  await rest(page, 1500);
  await Promise.all(["Both", "Left", "Right"].map(showsOn));
  await home.control.report(members[0]?.id ?? 0, "status", "off");
  await page.getByRole("switch", { name: "Both", checked: false }).waitFor();
});

test("the card of a device without power says so, and sends no command", async () => {
  await furnish({ typeName: "KavelaHeater", name: "Heater", connected: false, statuses: { present: "0" } });
  await page.getByText("Disconnected object").waitFor();
  assert.equal(await page.getByRole("switch").count(), 0, "the switch under the veil is out of reach");
  await pressInPlace(page, page.getByRole("switch", { includeHidden: true }));
  await rest(page, 300);
  assert.deepEqual(await home.control.commands(), []);
});
