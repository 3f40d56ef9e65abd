import assert from "node:assert/strict";
import { after, before, beforeEach, test } from "node:test";
import type { Frame, Page } from "playwright-core";
import { gone, type Home, openMenuRow, press, signIn, startHome } from "./harness";

const second = { email: "second@kyvo.test", password: "demo1234" };

let home: Home;

before(async () => {
  home = await startHome();
});
beforeEach(() => home.control.reset([{ typeName: "KavelaPlugIn", name: "Lamp" }]));
after(() => home.close());

const lamp = (app: Page | Frame, isOn: boolean) => app.getByRole("switch", { name: "Lamp", checked: isOn });

/** Switches the lamp by its own button, as somebody at home would. */
async function switchLamp(isOn: boolean) {
  const { id } = await home.control.record("Lamp");
  await home.control.report(id, "status", isOn ? "on" : "off");
}

test("a household signs in once and sees its home live", async () => {
  const page = await home.openApp();
  await page.getByText("Welcome !").waitFor();
  assert.equal(await page.getByTestId("reload-badge").count(), 0);
  assert.deepEqual(await home.control.log(), [], "nothing is asked of the cloud before anybody signs in");

  await signIn(page);
  await lamp(page, false).waitFor();
  await switchLamp(true);
  await lamp(page, true).waitFor();

  await page.reload();
  await lamp(page, true).waitFor();
  await switchLamp(false);
  await lamp(page, false).waitFor();
});

test("what happened at home while the phone had no network is shown once the network is back", async () => {
  const page = await home.openApp({ signedIn: true });
  const badge = page.getByTestId("network-badge");
  await lamp(page, false).waitFor();
  assert.equal(await badge.count(), 0);

  await page.context().setOffline(true);
  await badge.waitFor();
  await home.control.call("POST", "socket", { do: "close" });
  await switchLamp(true);

  await page.context().setOffline(false);
  await lamp(page, true).waitFor();
  await gone(badge);
});

test("an expired session is renewed without asking the user", async () => {
  const page = await home.openApp({ signedIn: true });
  await lamp(page, false).waitFor();
  await home.control.expireSession();
  await home.control.call("POST", "socket", { do: "close" });
  await switchLamp(true);
  await lamp(page, true).waitFor();
  await switchLamp(false);
  await lamp(page, false).waitFor();
});

const menu = [
  "Profile",
  "Connected devices",
  "Add a product",
  "Google Home setting",
  "Customer service",
  "About",
];

test("each row of the menu opens its page, and the back button leads home", async () => {
  const page = await home.openApp({ signedIn: true });
  for (const row of menu) {
    await openMenuRow(page, row);
    // The account has one phone. Once the app has read this, the title is "Connected device".
    const title = page.getByRole("heading", { name: new RegExp(`^${row.replace(/s$/, "s?")}$`) });
    await title.waitFor();
    await press(page, "back");
    await title.waitFor({ state: "hidden" });
    await lamp(page, false).waitFor();
  }
});

test("from a page of the menu, the phone's back button leads home, not to the page opened before", async () => {
  const page = await home.openApp({ signedIn: true });
  for (const row of ["Profile", "About", "Google Home setting"]) {
    await openMenuRow(page, row);
    const title = page.getByRole("heading", { name: row });
    await title.waitFor();
    // Nor does it slide over that page.
    const titles = await page.locator("h1:visible").allTextContents();
    assert.deepEqual(
      titles.filter((name) => menu.includes(name)),
      [row],
    );
    await page.keyboard.press("Escape");
    await title.waitFor({ state: "hidden" });
    await lamp(page, false).waitFor();
  }
});

test("after a sign-out the next account sees its own home only", async () => {
  const page = await home.openApp({ signedIn: true });
  await lamp(page, false).waitFor();
  await openMenuRow(page, "Disconnect");
  await page.getByText("Welcome !").waitFor();

  await signIn(page, second);
  await page.getByRole("heading", { name: "Printer" }).waitFor();
  assert.equal(await page.getByText("Lamp", { exact: true }).count(), 0);
  await page.reload();
  await page.getByRole("heading", { name: "Printer" }).waitFor();
});

test("a change of account in one tab changes all tabs, also while another tab renews its session", async () => {
  const page = await home.openApp({ signedIn: true });
  await lamp(page, false).waitFor();
  const other = await page.context().newPage();
  await other.goto(page.url());
  await lamp(other, false).waitFor();

  // All of this is set up before the session ends, because a page's first route misses requests that are under way.
  const renewed = other.waitForResponse(
    (response) => response.url().endsWith("qelt/login") && response.request().method() === "POST",
  );
  // Keeps the other tab from reloading its page before its renewal is answered.
  await other.route(page.url(), async (route) => {
    await renewed;
    await other.waitForTimeout(500);
    await route.continue();
  });
  await home.control.next({ method: "POST", path: "login", hold: "renewal" });
  await home.control.expireSession();
  await lamp(other, false).click();
  await home.control.untilHeld("renewal");
  await page.bringToFront();
  await openMenuRow(page, "Disconnect");
  await page.getByText("Welcome !").waitFor();
  await signIn(page, second);
  await home.control.letGo("renewal");
  await renewed;
  for (const tab of [other, page]) {
    await tab.getByRole("heading", { name: "Printer" }).waitFor();
    await tab.reload();
    await tab.getByRole("heading", { name: "Printer" }).waitFor();
  }
});
