import assert from "node:assert/strict";
import { after, before, beforeEach, test } from "node:test";
import type { Frame, Page } from "playwright-core";
import { eventually } from "../simulator/testing/eventually";
import type { JournalEntry } from "../simulator/world/journal";
import { controlBoard, type Home, openMenuRow, photograph, press, sees, startHome } from "./harness";

const KIT = "QVN-438103_56EF";
const DOOR = 900;

let home: Home;
let page: Page;
let app: Frame;

before(async () => {
  home = await startHome();
});
beforeEach(async () => {
  await home.control.reset([{ typeName: "KavelaVDP", name: "Front door", id: DOOR }]);
  for (const other of ["QVN-438101_12AB", "QVN-438102_34CD"])
    await controlBoard(home, other, { reachable: false });
  await controlBoard(home, KIT, { travelTime: 60_000 });
  ({ page, app } = await home.openPhone({ signedIn: true }));
  await openTest();
});
after(() => home.close());

interface Leaf {
  place: number;
  isMoving: boolean;
}

async function leaves(): Promise<Leaf[]> {
  const boards = await home.control.call<{ name: string; leaves: Leaf[] }[]>("GET", "boards");
  return boards.find(({ name }) => name === KIT)?.leaves ?? [];
}
/** What the board was told. */
async function orders(): Promise<string[]> {
  const talk = await home.control.call<JournalEntry[]>("GET", `boards/${KIT}`);
  return talk.flatMap(({ kind, code, value }) => (kind === "ble-write" ? [`${code} ${value}`] : []));
}
const isMoving = async () => (await leaves()).some((leaf) => leaf.isMoving);
const moves = (isExpected: boolean) => eventually(async () => assert.equal(await isMoving(), isExpected));

async function openTest() {
  await openMenuRow(app, "Add a product");
  await app.getByText("Marix motorization").click();
  for (let questions = 0; questions < 3; questions += 1) await press(page, "Allow");
  await press(app, "Next");
  await sees(app, "Write down your wifi password");
  await press(app, "Next");
  await press(app, "Add device");
  await sees(app, "Check the assembly of your motorization");
  await press(app, "Pass");
  await press(app, "Identify");
  await sees(app, "Test your installation");
}

/** Has the board open the first leaf, and waits for the question whether it does. */
async function openLeaf() {
  // From any other place the gate would close first, which takes its time.
  await controlBoard(home, KIT, { deed: "push its gate shut" });
  await press(app, "Test");
  await sees(app, "Does the first leaf of the gate open?");
  await moves(true);
}

/** Speaks to the visitor, and leaves the door's page. */
async function answerDoor() {
  await press(app, "Answer");
  await sees(app, "Front door");
  await page.getByRole("button", { name: "Back", exact: true }).click();
}

test("a gate in self-learning stops when the user leaves its page; a gate under test stops when told, and at any interruption", async () => {
  await press(app, "Pass");
  // The second half of a double tap starts nothing.
  await app.getByRole("button", { name: "OK", exact: true }).last().dblclick();
  await app.getByRole("button", { name: "To start" }).waitFor();
  const before = await orders();
  await controlBoard(home, KIT, { next: [{ call: "read", code: "b002", hold: "state" }] });
  await press(app, "To start");
  await home.control.untilHeld("state");
  await home.control.call("POST", "deeds", { id: DOOR, deed: "ring" });
  const hangUp = app.getByRole("button", { name: "Hang up", exact: true });
  await hangUp.click();
  // Until the ring is gone, it gets the presses on the phone's back button.
  await hangUp.waitFor({ state: "hidden" });
  await home.control.letGo("state");

  // A phone that leaves the page doesn't stop a self-learning that somebody else has started.
  await page.getByRole("button", { name: "Back", exact: true }).click();
  await controlBoard(home, KIT, { values: { b002: "autolearn_2/4" } });
  await press(app, "OK");
  await app.getByRole("button", { name: "Stop self-learning" }).waitFor();
  await page.getByRole("button", { name: "Back", exact: true }).click();
  await sees(app, "Before you start");
  await controlBoard(home, KIT, { values: { b002: "on" } });

  await press(app, "OK");
  // A board is told one thing after another, so an order from before the ring would have arrived.
  assert.deepEqual(await orders(), before, "a ring cancels an order that the board hasn't got yet");
  await press(app, "To start");
  await moves(true);
  const started = await orders();
  assert.equal(started.length, before.length + 1);
  await home.control.call("POST", "deeds", { id: DOOR, deed: "ring" });
  await answerDoor();
  await sees(app, /^1\/3/);
  assert.ok(await isMoving(), "a visitor doesn't end the self-learning");
  await press(page, "Lock the phone");
  await press(page, "Unlock the phone");
  await controlBoard(home, KIT, { next: [{ call: "write", code: "b016", hold: "stop" }] });
  await press(app, "Stop self-learning");
  await sees(app, "Your gate may still be moving");
  assert.deepEqual(await orders(), started, "a locked phone doesn't end the self-learning");
  await home.control.letGo("stop");
  await moves(false);
  await sees(app, "An error has occurred");
  await app.getByRole("button", { name: "Redo self-study" }).dblclick();
  await press(app, "To start");
  await moves(true);
  await page.getByRole("button", { name: "Back", exact: true }).click();
  await moves(false);
  await page.getByRole("button", { name: "Back", exact: true }).click();

  await controlBoard(home, KIT, { values: { b002: "autolearn_2/4" } });
  await press(app, "Test");
  await sees(app, "Your gate is learning its way");
  await controlBoard(home, KIT, { values: { b002: "on" } });
  await openLeaf();
  const stop = app.getByRole("button", { name: "Stop", exact: true });
  const place = await stop.boundingBox();
  await stop.dblclick();
  await moves(false);
  await controlBoard(home, KIT, { deed: "push its gate half open" });
  await press(app, "Try again");
  await sees(app, "Your gate closes first");
  const placeWhileClosing = await stop.boundingBox();
  await stop.click();
  await app.getByRole("button", { name: "Test", exact: true }).waitFor();
  const late = "a late press on Stop hits nothing that moves the gate";
  assert.deepEqual([placeWhileClosing, await stop.boundingBox()], [place, place], late);
  await openLeaf();
  await page.getByRole("button", { name: "Home screen" }).click();
  await moves(false);
  await page.getByRole("button", { name: "Open Kyvo" }).click();
  await openLeaf();
  await home.control.call("POST", "deeds", { id: DOOR, deed: "ring" });
  await moves(false);
  await answerDoor();
  await press(app, "Test");
  await moves(true);
  await controlBoard(home, KIT, { dropLink: true, refusesConnection: true });
  await sees(app, "Your gate may still be moving");
  await controlBoard(home, KIT, { refusesConnection: false });
  await moves(false);

  await openLeaf();
  await page.getByLabel("Bluetooth", { exact: true }).uncheck();
  await sees(app, /can’t use your phone’s Bluetooth/);
  await press(app, "Turn on Bluetooth");
  await press(page, "Allow");
  await moves(false);

  await openLeaf();
  await controlBoard(home, KIT, { failing: ["b02a"] });
  await press(app, "Close");
  await sees(app, "Your gate may still be moving");
  await controlBoard(home, KIT, { failing: [] });
  await moves(false);
});

test("the app shows a self-learning only once it runs; the user can stop it even while somebody rings", async () => {
  await press(app, "Pass");
  await controlBoard(home, KIT, { next: [{ call: "read", code: "b002", hold: "state" }] });
  await press(app, "OK");
  await home.control.untilHeld("state");
  await sees(app, "Before you start");
  assert.equal(await app.getByText("Self-learning in progress").count(), 0);
  await home.control.letGo("state");
  await press(app, "To start");
  await sees(app, "Self-learning in progress");
  await moves(true);
  await home.control.call("POST", "deeds", { id: DOOR, deed: "ring" });
  await app.getByRole("alertdialog").getByText("Front door").waitFor();
  await photograph(page, "self-learning-and-ring");
  await press(app, "Stop self-learning");
  await moves(false);
  await press(app, "Hang up");
  await sees(app, "An error has occurred");
});

test("withdrawing a permission ends the app during a self-learning: once allowed again, the app stops the gate", async () => {
  const permission = page.locator("#outside").getByLabel("bluetooth connect");
  await press(app, "Pass");
  await press(app, "OK");
  await press(app, "To start");
  await moves(true);
  await press(page, "Its permissions");
  await permission.uncheck();
  await press(page, "Back to Kyvo");
  const frame = page.frameLocator("iframe");
  // The warning also comes while the phone's own question lies over the app.
  await frame.getByRole("dialog", { name: "Your gate may still be moving" }).waitFor();
  await press(page, "Don't allow");
  await photograph(page, "gate-may-move");
  assert.ok(await isMoving());
  await frame.getByRole("button", { name: "Show permissions" }).click();
  await press(page, "Allow");
  await frame.getByText(/^The self-learning of your gate was stopped/).waitFor();
  assert.equal(await frame.getByText("Your gate may still be moving").count(), 0);
  await moves(false);
});
