import assert from "node:assert/strict";
import { after, before, beforeEach, test } from "node:test";
import type { Page } from "playwright-core";
import { eventually } from "../simulator/testing/eventually";
import {
  byTestId,
  dashboard,
  demo,
  gone,
  type Home,
  openMenuRow,
  photograph,
  rest,
  signIn,
  startHome,
  tells,
} from "./harness";

let home: Home;

before(async () => {
  home = await startHome();
});
beforeEach(() => home.control.reset([{ typeName: "KavelaPlugIn", name: "Lamp" }]));
after(() => home.close());

const lamp = (page: Page, isOn: boolean) => page.getByRole("switch", { name: "Lamp", checked: isOn });
const press = (page: Page) => page.getByRole("switch", { name: "Lamp" }).click();
const placeholders = (page: Page) => page.getByTestId("placeholders").filter({ visible: true }).last();
const devices = "/services/velta/my/objects/*";

test("whatever fails in the cloud at the start, the home shows placeholders until the cloud is back", async () => {
  const page = await home.openApp({ signedIn: true });
  await lamp(page, false).waitFor();
  for (const fault of [{ status: 503 }, { status: 403 }, { drop: true }]) {
    await home.control.next({ method: "GET", path: "/services/*", times: 1000, ...fault });
    await page.reload();
    await placeholders(page).waitFor();
    await page.getByText("The server cannot be reached").waitFor();
    assert.equal(await page.getByText("Add a device", { exact: true }).count(), 0);
    await photograph(page, "outageAtStart");
    await home.control.recover();
    await page.getByTestId("network-badge").click();
    await lamp(page, false).waitFor();
  }
});

test("when the cloud doesn't answer, the app says so after a while, and a press on the network badge tries again", async () => {
  const page = await home.openApp({ signedIn: true });
  await lamp(page, false).waitFor();
  await home.control.next({ path: "my/objects", hold: "devices", times: 1000 });
  await page.reload();
  await placeholders(page).waitFor();
  await page.getByText("The server cannot be reached").waitFor();
  await home.control.recover();
  await page.getByTestId("network-badge").click();
  await lamp(page, false).waitFor();
  await gone(page.getByTestId("network-badge"));
});

test("after a server error the user stays signed in; a refused password leads to the login screen, which says why", async () => {
  const page = await home.openApp({ signedIn: true });
  await lamp(page, false).waitFor();
  await home.control.expireSession();
  await home.control.next({ method: "POST", path: "login", status: 500, times: 3 });
  // Either text may come: the app may not get to know whether the command was carried out.
  await tells(page, /Lamp: (the command was not carried out|no answer came)/, () => press(page));
  await lamp(page, false).waitFor();
  // The last refusal may still be under way, and would fail the next command, too.
  await eventually(async () => {
    const refusals = (await home.control.log()).filter(({ status }) => status === 500);
    assert.equal(refusals.length, 3);
  });
  await press(page);
  // The card shows the wish before the new session is there.
  await eventually(async () => assert.equal(await home.control.statusOf("Lamp"), "on"));
  await lamp(page, true).waitFor();

  await home.control.next({ method: "POST", path: "login", status: 403, msgKey: "web_error_forbidden" });
  await home.control.expireSession();
  const dialog = page.getByRole("dialog");
  // The app may read the home and be refused first: then the dialog covers the switch already.
  await page.getByRole("switch", { name: "Lamp" }).dispatchEvent("click");
  assert.match(await dialog.innerText(), /Email address and\/or password error/);
  await dialog.getByRole("button", { name: "OK" }).click();
  await byTestId(page, "login").fill(demo.email);
  await byTestId(page, "password").fill(demo.password);
  await byTestId(page, "componentButtonValidate").click();
  await lamp(page, true).waitFor();
});

test("a command that is sent after the session has expired still reaches its device", async () => {
  const page = await home.openApp({ signedIn: true });
  await lamp(page, false).waitFor();
  await home.control.expireSession();
  await press(page);
  await eventually(async () => assert.equal(await home.control.statusOf("Lamp"), "on"));
  await lamp(page, true).waitFor();
});

test("after quick presses on a slow network, the device ends up as the last press wanted it", async () => {
  const page = await home.openApp({ signedIn: true });
  await lamp(page, false).waitFor();
  let answer = () => {};
  const pressed = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await page.route(
    `**${devices}`,
    async (route) => {
      await pressed;
      await route.fallback();
    },
    { times: 1 },
  );
  for (const isOn of [true, false, true, false, true]) {
    await press(page);
    await lamp(page, isOn).waitFor();
  }
  answer();
  await eventually(async () => assert.deepEqual(await home.control.commands(), ["ON", "ON"]));
  await rest(page, 1500);
  assert(await lamp(page, true).isVisible());
  assert.equal(await home.control.statusOf("Lamp"), "on");
  assert.deepEqual(await home.control.commands(), ["ON", "ON"]);
});

test("while the event channel is down, commands still work, and changes made by hand are still shown", async () => {
  const page = await home.openApp({ signedIn: true });
  await lamp(page, false).waitFor();
  await home.control.call("POST", "socket", { do: "refuse" });
  await home.control.call("POST", "socket", { do: "close" });
  await press(page);
  await lamp(page, true).waitFor();
  await eventually(async () => assert.equal(await home.control.statusOf("Lamp"), "on"));
  // Somebody switches it off by hand: the next reading shows it.
  const { id } = await home.control.record("Lamp");
  await home.control.report(id, "status", "off");
  await lamp(page, false).waitFor();
  await home.control.call("POST", "socket", { do: "accept" });
});

test("the user signs in to another account and back: the cards have kept their order", async () => {
  await home.control.reset(["One", "Two", "Three"].map((name) => ({ typeName: "KavelaPlugIn", name })));
  const page = await home.openApp({ signedIn: true });
  const order = () => page.getByRole("heading", { level: 2 }).allTextContents();
  await page.getByRole("heading", { name: "Three" }).waitFor();
  const ids = await Promise.all(
    ["Three", "One", "Two"].map(async (name) => (await home.control.record(name)).id),
  );
  await page.evaluate((stored) => localStorage.setItem("OL_all", JSON.stringify(stored)), ids);
  await page.reload();
  await eventually(async () => assert.deepEqual(await order(), ["Three", "One", "Two"]));
  for (const account of [{ ...demo, email: "second@kyvo.test" }, demo]) {
    await byTestId(page, "burger").click();
    await page.getByRole("button", { name: "Disconnect" }).last().click();
    await page.getByText("Welcome !").waitFor();
    await signIn(page, account);
    await dashboard(page).getByRole("heading", { level: 2 }).first().waitFor();
  }
  await eventually(async () => assert.deepEqual(await order(), ["Three", "One", "Two"]));
});

test("a page whose code can't be fetched says so, and opens once the network is back", async () => {
  const page = await home.openApp({ signedIn: true });
  const code = /\/rare-[^/]*\.js$/;
  await page.route(code, (request) => request.abort());
  await page.reload();
  await openMenuRow(page, "About");
  await page.getByRole("button", { name: "Cancel" }).click();
  await lamp(page, false).waitFor();

  await openMenuRow(page, "About");
  const retry = page.getByRole("button", { name: "Try again" });
  await retry.waitFor();
  await page.unroute(code);
  await retry.click();
  await page.getByRole("heading", { name: "About" }).waitFor();
});
