import assert from "node:assert/strict";
import { after, before, test } from "node:test";
import type { Locator, Page } from "playwright-core";
import { eventually } from "../simulator/testing/eventually";
import { byTestId, gone, type Home, photograph, press, rest, startHome, tells } from "./harness";
import { type Drag, type Point, pointers, restingPlace } from "./pointers";

let home: Home;
let page: Page;

before(async () => {
  home = await startHome();
  page = await home.openApp({ signedIn: true });
});
after(() => home.close());

interface Furniture {
  typeName: string;
  name: string;
  statuses?: object;
}

/** Makes a home with these devices only, and resolves to the first one's id. */
async function furnish(record: Furniture, ...others: Furniture[]): Promise<number> {
  await home.control.reset([record, ...others]);
  await page.reload();
  await page
    .getByTestId("slide-thumb")
    .or(page.getByRole("button", { name: "Pedestrian opening" }))
    .waitFor();
  return (await home.control.record(record.name)).id;
}

const thumb = () => page.getByTestId("slide-thumb");

async function slide(drag: Drag, x: number, y = 0) {
  const box = await restingPlace(thumb());
  await drag(page, { x: box.x + box.width / 2, y: box.y + box.height / 2 }, { x, y });
}

/** Width of each leaf as a share of a closed one, once both are drawn. */
async function leafWidths(): Promise<number[]> {
  const drawings = page.getByTestId("gate-leaves").locator("svg:has(path)");
  await drawings.nth(1).waitFor();
  return drawings.evaluateAll((leaves) =>
    leaves.map((leaf) => {
      const widths = [...leaf.querySelectorAll("path")].map((path) => path.getBBox().width);
      return Math.max(...widths) / 74.5;
    }),
  );
}

const shows = (text: string | RegExp) => page.getByText(text).first().waitFor();
/** Waits until the home has got these commands, and no others. */
const takes = (...commands: string[]) =>
  eventually(async () => assert.deepEqual(await home.control.commands(), commands));
const act = (id: number, deed: string) => home.control.call("POST", "deeds", { id, deed });

for (const [name, drag] of Object.entries(pointers)) {
  test(`by ${name}, the user opens a gate, stops it half-way and closes it`, async () => {
    await furnish({ typeName: "Borvane", name: "Driveway gate" });
    await shows("Gate closed");
    await home.control.standStill();
    await slide(drag, 300);
    await takes("OPEN");
    await home.control.pass(3000);
    await shows("Opening in progress");
    await eventually(async () => assert(Math.max(...(await leafWidths())) < 0.3));
    await photograph(page, `gate-opening-${name}`);
    await page.getByRole("button", { name: "Stop" }).click();
    await takes("OPEN", "STOP");
    await home.control.standStill(false);
    await shows(/^open [1-9]\d? %$/);
    await eventually(async () => {
      for (const width of await leafWidths())
        assert(width > 0.1 && width < 0.99, `a half-open leaf is 0.1 to 0.99 wide, not ${width}`);
    });

    await slide(drag, -130);
    await takes("OPEN", "STOP", "CLOSE");
    await home.control.pass(8000);
    await shows("Gate closed");
  });

  test(`a home gateway's gate opens only when the ${name} slides the thumb to the end, and only once`, async () => {
    await furnish({ typeName: "Orbelle_482350", name: "Garage gate" });
    const start = await restingPlace(thumb());
    for (const [x, y] of [
      [0, 0],
      [80, 0],
      [10, 200],
    ] as const)
      await slide(drag, x, y);
    await rest(page, 300);
    assert.deepEqual(await home.control.commands(), []);

    await slide(drag, 300);
    await rest(page, 300);
    await slide(drag, 60);
    await shows("Opening");
    await eventually(async () => assert.deepEqual(await thumb().boundingBox(), start));
    // What is told of the thumb is how the gate stands, not where the thumb does.
    assert.match(String(await thumb().getAttribute("aria-valuetext")), /^Open(ing in progress| gate)$/);
    assert.deepEqual(await home.control.commands(), ["OPEN"]);
  });
}

test("in a busy browser, which tells only where the finger has gone in the end, a gate opens only from there", async () => {
  await furnish({ typeName: "Orbelle_482350", name: "Garage gate" });
  const { x, y, width, height } = await restingPlace(thumb());
  const moveTo = (way: number, steps = 1) => page.mouse.move(x + width / 2 + way, y + height / 2, { steps });
  for (const end of [0, -40]) {
    await moveTo(0);
    await page.mouse.down();
    await moveTo(250, 10);
    // The thumb follows, so that the finger is on it again.
    await restingPlace(thumb());
    await moveTo(249, 2);
    await moveTo(end);
    await page.mouse.up();
    await restingPlace(thumb());
  }
  assert.deepEqual(await home.control.commands(), []);

  await moveTo(0);
  await page.mouse.down();
  await moveTo(250);
  await page.mouse.up();
  await takes("OPEN");
});

test("a gate module's button opens the gate for people on foot, and changes while the module's contact is closed", async () => {
  const id = await furnish({ typeName: "KavelaModuleGate", name: "Garden gate" });
  const button = page.getByRole("button", { name: "Pedestrian opening" });
  const drawing = () => button.locator("svg").evaluate((picture) => picture.outerHTML);
  const atRest = await drawing();
  await home.control.standStill();
  await button.click();
  await takes("OPEN S2");
  await home.control.pass(1000);
  await eventually(async () => assert.notEqual(await drawing(), atRest));
  await home.control.pass(5000);
  await eventually(async () => assert.equal(await drawing(), atRest));

  await press(page, "Garden gate: Details");
  await act(id, "cut its power");
  await tells(page, "Garden gate: the command was not carried out", () => button.last().click());
});

test("a finger that rests on the thumb, or scrolls over it, neither drives the gate nor drags its card", async () => {
  const id = await furnish({ typeName: "Borvane", name: "Driveway gate", statuses: { status: "open" } });
  const start = await restingPlace(thumb());
  const [x, y] = [start.x + start.width / 2, start.y + start.height / 2];
  await slide(pointers.finger, 0, -150);
  await page.mouse.move(x, y);
  await page.mouse.down();
  await rest(page, 2300);
  await page.mouse.move(x, y - 100, { steps: 5 });
  assert.deepEqual(await thumb().boundingBox(), start);
  await page.mouse.up();

  // The gate closes by itself while a finger lies on the thumb.
  await page.mouse.move(x, y);
  await page.mouse.down();
  await home.control.report(id, "status", "closed");
  await shows("Gate closed");
  await page.mouse.up();
  await eventually(async () => assert.notDeepEqual(await thumb().boundingBox(), start));
  assert.deepEqual(await home.control.commands(), []);
});

for (const [status, sentence, order, direction] of [
  ["middle_38", "open 38 %", "open", 1],
  ["closing", "Closure in progress", "open", 1],
  ["middle_20", "open 20 %", "half-open", -1],
] as const) {
  test(`at a gate that was told to ${order} and shows "${sentence}", a push of the thumb repeats the order, a touch doesn't`, async () => {
    const id = await furnish({
      typeName: "Borvane",
      name: "Driveway gate",
      statuses: { status: order, __json_commands_history: JSON.stringify([{ cmd: order }]) },
    });
    await home.control.report(id, "status", status);
    await shows(sentence);
    const { x, y, width, height } = await restingPlace(thumb());
    for (const drag of Object.values(pointers)) await slide(drag, direction * 15);
    // A drag to another stop and back is no push, even if it ends beyond the thumb's own stop.
    await page.mouse.move(x + width / 2, y + height / 2);
    await page.mouse.down();
    await page.mouse.move(x + width / 2 - direction * 130, y + height / 2, { steps: 5 });
    await page.mouse.move(x + width / 2 + direction * 50, y + height / 2, { steps: 5 });
    await page.mouse.up();
    await thumb().press("Enter");
    await rest(page, 300);
    assert.deepEqual(await home.control.commands(), []);

    const command = order.toUpperCase();
    await slide(pointers.finger, direction * 50);
    await takes(command);
    await thumb().press(direction > 0 ? "ArrowRight" : "ArrowLeft");
    await thumb().press("Enter");
    await takes(command, command);
  });
}

test("a gate's card keeps the newest report, even if an older copy of the gate's record arrives after it", async () => {
  const id = await furnish({ typeName: "Borvane", name: "Driveway gate" });
  await home.control.next({ method: "GET", path: `my/objects/${id}`, hold: "record" });
  await act(id, "let its service fall due");
  await home.control.untilHeld("record");
  await act(id, "press the pedestrian key of the remote");
  await shows("Pedestrian crossing open");
  await home.control.letGo("record");
  await shows("Maintaining your engine will increase its longevity.");
  await shows("Pedestrian crossing open");
  assert.equal(await page.getByText("Gate closed").count(), 0);
});

test("the user opens a gate that is closing: the thumb stays where it was slid", async () => {
  const id = await furnish({ typeName: "Borvane", name: "Driveway gate", statuses: { status: "closing" } });
  await shows("Closure in progress");
  await home.control.next({ method: "PUT", path: `/services/velta/my/objects/${id}`, hold: "order" });
  await slide(pointers.mouse, 300);
  const opened = await restingPlace(thumb());
  await home.control.report(id, "status", "closed");
  await shows("Gate closed");
  assert.deepEqual(await thumb().boundingBox(), opened);
  await home.control.standStill();
  await home.control.letGo("order");
  await takes("OPEN");
  // The gate moves now, but its history doesn't say yet where it goes.
  await home.control.pass(200);
  await shows("Opening in progress");
  await rest(page, 100);
  assert.deepEqual(await thumb().boundingBox(), opened);
  await home.control.pass(1000);
  await rest(page, 100);
  assert.deepEqual(await thumb().boundingBox(), opened);
});

test("after a refused command, the gate is drawn as it stands, and the user is told", async () => {
  const id = await furnish({ typeName: "Borvane", name: "Driveway gate", statuses: { status: "open" } });
  const start = await restingPlace(thumb());
  await home.control.next({ method: "PUT", path: `/services/velta/my/objects/${id}`, status: 500 });
  await tells(page, "Driveway gate: the command was not carried out", () => slide(pointers.mouse, -130));
  await eventually(async () => {
    assert.deepEqual(await thumb().boundingBox(), start);
    for (const width of await leafWidths())
      assert(width < 0.2, `an open leaf is less than 0.2 wide, not ${width}`);
  });
});

test("a gate can be stopped while it moves, whatever its board reports on the way", async () => {
  const id = await furnish({ typeName: "Borvane", name: "Driveway gate" });
  await shows("Gate closed");
  await home.control.standStill();
  await slide(pointers.finger, 300);
  await takes("OPEN");
  await home.control.pass(3000);
  await act(id, "make it forget its stops");
  await shows("Auto-learning is required");
  await photograph(page, "gate-fault-while-opening");
  await page.getByRole("button", { name: "Stop" }).click();
  await takes("OPEN", "STOP");
  await home.control.standStill(false);
  await gone(page.getByRole("button", { name: "Stop" }));
});

const ways = {
  "a finger": { width: 390, height: 844, press: async ({ x, y }: Point) => page.touchscreen.tap(x, y) },
  "a mouse in landscape": { width: 844, height: 390, press: ({ x, y }: Point) => page.mouse.click(x, y) },
  "a key": {
    width: 320,
    height: 568,
    press: async () => {
      await page.locator('[role="alertdialog"]:focus').waitFor();
      // The two buttons that answer the ring come first.
      for (let tabs = 0; tabs < 3; tabs++) await page.keyboard.press("Tab");
      await page.keyboard.press("Enter");
    },
  },
};

for (const [way, { press: pressBy, ...size }] of Object.entries(ways)) {
  test(`while somebody rings, ${way} can stop a moving gate, but reaches nothing else behind the ring`, async (context) => {
    context.after(() => page.setViewportSize({ width: 390, height: 844 }));
    await page.setViewportSize(size);
    const id = await furnish(
      { typeName: "Borvane", name: "Driveway gate" },
      { typeName: "KavelaVDP", name: "Door" },
    );
    await home.control.standStill();
    await act(id, "press the remote");
    const stop = page.getByRole("button", { name: "Stop" });
    await stop.scrollIntoViewIfNeeded();
    const middleOf = async (target: Locator) => {
      const { x, y, width, height } = await restingPlace(target);
      return { x: x + width / 2, y: y + height / 2 };
    };
    const [place, settings] = [
      await middleOf(stop),
      await middleOf(page.getByRole("button", { name: /Settings$/ })),
    ];
    await act((await home.control.record("Door")).id, "ring");
    const visitor = page.getByRole("alertdialog").getByText("Door");
    await visitor.waitFor();
    await stop.waitFor();
    await photograph(page, `gate-stop-and-ring-${size.width}`);
    await pressBy(place);
    await takes("STOP");
    await home.control.standStill(false);
    await gone(stop);
    await visitor.waitFor();
    await page.mouse.click(settings.x, settings.y);
    await press(page, "Hang up");
    await shows(/^open \d/);
  });
}

test("while somebody rings, a gate that is scrolled out of sight shows no stop button over the visitor", async () => {
  const gates = ["Driveway gate", "Garden gate"].map((name) => ({ typeName: "Borvane", name }));
  await home.control.reset([...gates, { typeName: "KavelaVDP", name: "Door" }]);
  const phone = await home.openApp({ signedIn: true, height: 600 });
  await home.control.standStill();
  for (const { name } of gates) await act((await home.control.record(name)).id, "press the remote");
  const stops = phone.getByRole("button", { name: "Stop" });
  await stops.nth(1).waitFor();
  // Just under the page's header.
  await stops.first().evaluate((stop) => {
    stop.style.scrollMarginTop = `-${stop.clientHeight}px`;
    stop.scrollIntoView();
  });
  await act((await home.control.record("Door")).id, "ring");
  await phone.getByRole("alertdialog").getByText("Door").waitFor();
  await eventually(async () => assert.equal(await stops.count(), 1));
  await photograph(phone, "gate-out-of-sight-and-ring");
});

test("a gate that can't be driven shows the reason in place of its slide", async () => {
  const id = await furnish({ typeName: "Borvane", name: "Driveway gate" });
  await act(id, "cut its power");
  await shows("Disconnected object");
  await slide(pointers.finger, 300);
  await photograph(page, "gate-disconnected");
  await press(page, "Driveway gate: Settings");
  // No signal is shown, though the gate reported one before it lost its power.
  await page.getByText("...", { exact: true }).waitFor();
  await byTestId(page, "header-back").click();
  await act(id, "give it power again");
  await gone(page.getByText("Disconnected object"));

  await act(id, "make it forget its stops");
  await shows("Auto-learning is required");
  await act(id, "make it run for too long");
  const settle = page.getByRole("button", { name: "Ok, that's it!" });
  await settle.click();
  await shows("Auto-learning is required");
  await page.reload();
  await shows("Auto-learning is required");
  assert.equal(await settle.count(), 0);
  await act(id, "make it run for too long");
  await settle.waitFor();
  // The message is settled on another phone.
  await home.control.report(id, "__user_notoConnect_seen", "1");
  await gone(settle);
  await home.control.report(id, "on_boarding", "un_connected");
  await shows("Your portal is not connected to wifi");
  await home.control.report(id, "on_boarding", "wifi_ok");
  await act(id, "teach it its stops");
  await shows("Gate closed");
  assert.deepEqual(await home.control.commands(), []);
});
