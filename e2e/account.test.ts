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
  press,
  signIn,
  startHome,
  tells,
  withoutNetwork,
} from "./harness";

let home: Home;

before(async () => {
  home = await startHome();
});
beforeEach(() => home.control.reset());
after(() => home.close());

const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).last();

/** Resolves to the changes that the app sent to the cloud at this path. */
async function sent(path: string) {
  const log = await home.control.log();
  return log.filter((said) => said.method !== "GET" && said.path?.endsWith(path));
}

test("the user mutes and removes a phone of the account; a change that the cloud refuses is undone", async () => {
  const page = await home.openApp({ signedIn: true });
  await page.context().grantPermissions(["notifications"], { origin: home.origin });
  await openMenuRow(page, "Connected devices");
  await shown(page, "this device").waitFor();
  const tablet = await home.control.record("Family tablet");
  const [ownSwitch, tabletSwitch] = [0, 1].map((place) => page.getByRole("switch").nth(place));
  assert(ownSwitch && tabletSwitch);

  await home.control.next({ method: "PUT", path: `objects/${tablet.id}`, status: 503, hold: "refusal" });
  await tabletSwitch.click();
  assert.equal(await tabletSwitch.isChecked(), false);
  await tells(page, "Family tablet: the change was not saved", () => home.control.letGo("refusal"));
  assert.equal(await tabletSwitch.isChecked(), true);
  const preference = page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('"section":"Notifications"')),
  );
  await tabletSwitch.click();
  await preference;
  assert.deepEqual(
    [await tabletSwitch.isChecked(), await home.control.statusOf(tablet.id, "push")],
    [false, "off"],
  );

  await withoutNetwork(page, () => tells(page, /Internet connection Unavailable/, () => ownSwitch.click()));
  assert.deepEqual(
    [await ownSwitch.isChecked(), await home.control.statusOf("Browser", "push")],
    [true, "on"],
  );

  const removeTablet = async () => {
    await press(page, "Family tablet: DELETE");
    await page.getByRole("dialog").getByRole("button", { name: "DELETE" }).click();
  };
  await home.control.next({ method: "DELETE", path: `objects/${tablet.id}`, status: 500 });
  await tells(page, "The server encountered an error", () => removeTablet());
  assert(await shown(page, "Family tablet").isVisible());
  await tells(page, /automatically recreated/, () => removeTablet());
  await gone(page.getByText("Family tablet"));
  assert(!(await home.control.records()).some(({ id }) => id === tablet.id));
});

test("a user who refused notifications allows them in the list of connected phones, and then gets rings", async () => {
  const { page } = await home.openPhone({ signedIn: true, kept: { fullScreenAsked: "yes" } });
  const app = page.frameLocator("iframe");
  await press(page, "Its permissions");
  await page.locator("#outside").getByLabel("notifications").uncheck();
  await press(page, "Back to Kyvo");
  await press(page, "Don't allow");
  await app.getByRole("button", { name: "Menu" }).click();
  await app.getByRole("button", { name: "Connected devices" }).click();
  // Alerts inside the app need no permission.
  await home.control.call("POST", "push", { data: { title: "The gate", body: "It is blocked." } });
  await app.getByRole("alert").getByText("It is blocked.").waitFor();
  // The only switch that is off is this phone's: the family's tablet receives notifications.
  const refused = app.getByRole("switch", { checked: false });
  await refused.click();
  await press(page, "Allow");
  await gone(refused);
  await press(page, "Lock the phone");
  const { id } = await home.control.record("Front door");
  await home.control.call("POST", "deeds", { id, deed: "ring" });
  await app.getByRole("button", { name: "Answer" }).waitFor();
});

test("the user saves the voice assistant's code; if it can't be saved, the app says so", async () => {
  const page = await home.openApp({ signedIn: true });
  await openMenuRow(page, "Google Home setting");
  const code = byTestId(page, "pin");
  const save = () => byTestId(page, "pin-submit").click();
  const codes = async () =>
    (await sent("my/preferences")).flatMap(({ body }) =>
      (body as { name: string; value: string }[]).filter(({ name }) => name === "google_pin"),
    );

  await tells(page, "This field is required", () => save());
  await code.fill("123");
  await tells(page, "The pin code must contain 4 digits", () => save());

  await code.fill("1234");
  // Refuses more than one request, because the app also reads the preferences at its start.
  await home.control.next({ method: "GET", path: "my/preferences", status: 500, times: 1000 });
  await tells(page, "An unexpected error has occurred.", () => save());
  await home.control.recover();
  await gone(page.getByRole("status").last());
  await withoutNetwork(page, () => tells(page, /Internet connection Unavailable/, () => save()));
  assert.deepEqual(await codes(), []);

  for (const value of ["1234", "4321"]) {
    await code.fill(value);
    const written = page.waitForResponse(
      (response) => response.url().endsWith("my/preferences") && response.request().method() !== "GET",
    );
    await tells(page, "Your code is saved.", () => save());
    assert.equal((await written).status(), 200);
  }
  assert.deepEqual(
    (await codes()).map(({ value }) => value),
    ["1234", "4321"],
  );

  await page.reload();
  await dashboard(page).waitFor();
  await openMenuRow(page, "Google Home setting");
  await page.waitForFunction(
    () => document.querySelector<HTMLInputElement>("[data-testid$=pin]")?.value === "4321",
  );
});

test("the app shows that customer service has access until the cloud has ended it, even after a restart", async () => {
  const { page, app } = await home.openPhone({ signedIn: true });
  const grant = async () => {
    const data = { channel_id: "sav", state: "CREATED" };
    await home.control.call("POST", "push", { data });
    const question = page.frameLocator("iframe").getByRole("dialog");
    await question.getByText(demo.email).waitFor();
    await question.getByRole("button", { name: "Authorize" }).click();
  };
  await grant();
  await openMenuRow(app, "Customer service");
  const running = app.getByText("Your problem is being resolved");
  const stop = () => press(app, "Stop account access");

  await running.waitFor();
  await home.control.next({ method: "PUT", path: "ass/authorization", status: 500 });
  await tells(app, "An unexpected error has occurred.", () => stop());
  assert(await running.isVisible());
  await stop();
  await gone(running);
  assert.deepEqual((await sent("ass/authorization")).at(-1)?.body, { consent: false });

  await grant();
  await running.waitFor();
  await press(page, "Close the app");
  await press(page, "Open Kyvo");
  const reopened = await (await page.waitForSelector("iframe")).contentFrame();
  assert(reopened);
  await openMenuRow(reopened, "Customer service");
  await reopened.getByText("Your problem is being resolved").waitFor();
  await press(reopened, "back");
  await openMenuRow(reopened, "Disconnect");
  await reopened.getByText("Welcome !").waitFor();
  assert.deepEqual((await sent("ass/authorization")).at(-1)?.body, { consent: false });
});

test("the user's consent to customer service reaches the cloud after they withdrew it: the app withdraws it again", async () => {
  const { app } = await home.openPhone({ signedIn: true });
  await home.control.next({ method: "PUT", path: "ass/authorization", hold: "consent" });
  await home.control.call("POST", "push", { data: { channel_id: "sav", state: "CREATED" } });
  await press(app, "Authorize");
  await home.control.untilHeld("consent");
  await openMenuRow(app, "Customer service");
  await press(app, "Stop account access");
  await gone(app.getByText("Your problem is being resolved"));
  const answers = async () => (await sent("ass/authorization")).map(({ body }) => body);
  const end = { consent: false };
  await eventually(async () => assert.deepEqual(await answers(), [end]));
  await home.control.letGo("consent");
  await eventually(async () => assert.deepEqual(await answers(), [end, { consent: true }, end]));
});

test("testers switch development content on, read about every release and try the rating", async () => {
  const page = await home.openApp();
  await page.evaluate(() => localStorage.setItem("isTester", "true"));
  await page.reload();
  await signIn(page);
  await openMenuRow(page, "Profile");
  await press(page, "Tester Options");
  const options = page.getByRole("switch");
  await options.nth(2).waitFor();
  for (const place of [0, 1, 2, 1]) await options.nth(place).click();
  await page.waitForFunction(
    () => localStorage.getItem("testOptions") === '{"addDevObjects":true,"motorMaintenance":true}',
  );
  await byTestId(page, "header-back").click();
  await shown(page, /maintenance/i).waitFor();

  await openMenuRow(page, "About");
  await shown(page, "Compte : demo@kyvo.test").waitFor();
  assert((await page.getByText(/^Version : /).count()) > 1);
  await byTestId(page, "header-back").click();

  // Other sites' pages stay empty, so that the test doesn't need the internet.
  await page.context().route(/^https:/, (route) => route.fulfill({ body: "" }));
  const opened = (address: RegExp) =>
    page.context().waitForEvent("request", (request) => address.test(request.url()));
  const openRating = () => byTestId(page, "Drawer_Test App Ratings").click();
  await byTestId(page, "burger").click();
  await openRating();
  await page.getByRole("radio").first().click();
  const form = opened(/feedback/);
  await press(page, "To validate");
  await form;
  assert.equal(await page.getByRole("dialog").count(), 0);

  await openRating();
  await page.getByRole("radio").last().click();
  await press(page, "To validate");
  const store = opened(/com\.marix\.kyvo/);
  await press(page, "Rate the app");
  await store;
});

test("users who aren't testers read about the newest release only", async () => {
  const page = await home.openApp({ signedIn: true });
  await openMenuRow(page, "About");
  await shown(page, /^Version : /).waitFor();
  assert.equal(await page.getByText(/^Version : |Changements Devs/).count(), 1);
});
