import assert from "node:assert/strict";
import { describe, type TestContext, test } from "node:test";
import type { Page } from "playwright-core";
import { eventually } from "../simulator/testing/eventually";
import {
  controlBoard,
  dashboard,
  enterWifiPassword,
  type Home,
  joinWifi,
  openMenuRow,
  passTime,
  phonesAtOnce,
  press,
  sees,
  startHome,
  tells,
} from "./harness";

const kits = ["QVN-438101_12AB", "QVN-438102_34CD", "QVN-438103_56EF"] as const;
type Kit = (typeof kits)[number];

/** Goes from the first page of the installation to the one that registers the kit. */
async function findKit(page: Page) {
  await press(page, "Next");
  await sees(page, "Write down your wifi password");
  await press(page, "Next");
  await press(page, "Add device");
  await sees(page, "Check the assembly of your motorization");
  await press(page, "Pass");
}

/** Opens a phone beside one unpacked kit, and goes on to the page that registers the kit. */
async function unpack(home: Home, kit: Kit): Promise<Page> {
  for (const other of kits) await controlBoard(home, other, { reachable: other === kit });
  const page = await home.openApp({ signedIn: true });
  await page.context().grantPermissions(["geolocation"]);
  await openMenuRow(page, "Add a product");
  await page.getByText("Marix motorization").click();
  await findKit(page);
  return page;
}

async function identify(page: Page) {
  const next = page.getByRole("button", { name: "Next", includeHidden: true });
  const before = await next.count();
  await press(page, "Identify");
  await sees(page, "Test your installation");
  // The page that has gone on by itself takes no button along, which somebody would aim at.
  await eventually(async () => assert.equal(await next.count(), before));
}

async function pair(home: Home, kit: Kit): Promise<Page> {
  const page = await unpack(home, kit);
  await identify(page);
  return page;
}

const areStill = async (home: Home) => {
  const boards = await home.control.call<{ leaves: { isMoving: boolean }[] }[]>("GET", "boards");
  return boards.every(({ leaves }) => leaves.every(({ isMoving }) => !isMoving));
};

/** Resolves to the orders that the board got for its motors, except stops. */
async function drives(home: Home, kit: Kit): Promise<string[]> {
  const talk = await home.control.call<{ kind: string; code: string; value: string }[]>(
    "GET",
    `boards/${kit}`,
  );
  const motors: Record<string, string> = { b02a: "first", b02b: "second" };
  const orders = talk.filter(
    ({ kind, code, value }) => kind === "ble-write" && code in motors && value !== "stop",
  );
  return orders.map(({ code, value }) => `${value} ${motors[code]}`);
}

async function learn(home: Home, page: Page) {
  await press(page, "To start");
  await sees(page, /^1\//);
  await passTime(home, page.getByText("Self-learning successful!"));
}

/** A board may word its texts otherwise than most. */
const otherWords: Partial<Record<Kit, object>> = {
  "QVN-438101_12AB": {
    b002: { on: "autolearn_needed", remote_learning: "remote_listening" },
    b011: { "0": "0.00" },
    b026: { "0": "0.00", "1": "1.00" },
    b060: { "[]": "" },
  },
  "QVN-438102_34CD": { b000: { "QVN-438102": "GATE" } },
};

const answers: Record<Kit, string[]> = {
  // This kit's first motor was wired the wrong way round.
  "QVN-438101_12AB": ["The gate does not open", "Yes it opens", "Yes it opens"],
  "QVN-438102_34CD": ["Yes it opens"],
  "QVN-438103_56EF": ["Yes it opens", "Yes it opens"],
};

async function testMotors(page: Page, kit: Kit) {
  // The second half of a double tap answers no question.
  await page.getByRole("button", { name: "Test", exact: true }).dblclick();
  for (const answer of [...answers[kit], "Continue"]) await press(page, answer);
}

// Motors and boards take their time, so the tests run side by side, each in a home of its own.
describe("the installation of a gate's motor", { concurrency: phonesAtOnce }, () => {
  const inHome = (name: string, run: (home: Home) => Promise<void>) =>
    test(name, async (context) => {
      const home = await startHome();
      // This runs after the hooks that leave the traces of a failure.
      (context as TestContext).after(home.close);
      await run(home);
    });

  for (const kit of kits) {
    inHome(`${kit} passes test and self-learning, gets a remote control and goes online`, async (home) => {
      await controlBoard(home, kit, { words: otherWords[kit] });
      const page = await pair(home, kit);
      await testMotors(page, kit);
      // New boards don't know how their gate stands. An order to close could open it, where a motor is wired wrongly.
      assert.ok(!(await drives(home, kit)).join().includes("close"));
      await press(page, "OK");
      await learn(home, page);
      await press(page, "Continue");
      await page.getByRole("radio", { name: /^Yes/ }).click();
      // Only the kit with jacks comes with photocells, without which no gate closes by itself.
      if (kit !== "QVN-438101_12AB") await press(page, "OK");
      await page.getByRole("textbox").last().fill("North gate");
      // For one kit, another phone deletes the half-installed gate.
      const isDeleted = kit === "QVN-438102_34CD";
      const gates = await home.control.records();
      const id = gates.find(({ name }) => name.startsWith("Gate_auto_named_"))?.id;
      if (isDeleted) await home.control.call("DELETE", `records/${id}`);
      await press(page, "Next");
      await press(page, "To start");
      if (isDeleted) {
        const learnt = async () => home.control.statusOf("North gate", "on_boarding");
        await eventually(async () => assert.equal(await learnt(), "auto_learned"));
      }
      await sees(page, "Press the button on the remote control for full opening");
      await controlBoard(home, kit, { deed: "press the new remote" });
      await press(page, "Finish");
      await joinWifi(page, "Maison", "tournesol");
      await dashboard(page).waitFor();
      await sees(page, "North gate");
      await eventually(async () =>
        assert.equal(await home.control.statusOf("North gate", "board_error"), "0"),
      );
    });
  }

  inHome("a kit with faulty cylinder motors is updated; the user sets its end positions", async (home) => {
    const kit = "QVN-438101_12AB";
    const { page, app } = await home.openPhone({ signedIn: true });
    await home.control.call("POST", "push", { data: { channel_id: "sav", state: "CREATED" } });
    await press(app, "Authorize");
    await openMenuRow(app, "Add a product");
    await app.getByText("Marix motorization").click();
    for (let questions = 0; questions < 3; questions += 1) await press(page, "Allow");
    await press(app, "Next");
    await sees(app, "Write down your wifi password");
    await press(app, "Next");
    await press(app, "Add device");
    await sees(app, "Do you have a problem with your cylinder motor?");
    // The user goes back to change this answer: the last one counts.
    await press(app, "No");
    await sees(app, "Check the assembly of your motorization");
    await page.getByRole("button", { name: "Back", exact: true }).click();
    await press(app, "Yes");
    await joinWifi(app, "Maison", "tournesol");
    await sees(app, "Update request");
    await controlBoard(home, kit, { deed: "have the customer service update it", travelTime: 60_000 });
    await sees(app, /2\.5\.0/);
    await press(app, "Next");
    await press(app, "Resume installation");
    await press(app, "Pass");
    await sees(app, "Test your installation");
    await press(app, "Pass");
    await sees(app, "Determine the stops");
    const thumb = app.getByRole("slider", { disabled: false }).locator("visible=true").last();
    await thumb.press("ArrowRight");
    // The thumb is let go twice before the board has answered the first order.
    await thumb.evaluate((element) => {
      for (const type of ["keydown", "keyup", "keydown", "keyup"])
        element.dispatchEvent(new KeyboardEvent(type, { key: "Enter", bubbles: true }));
    });
    await eventually(async () => {
      const talk = await home.control.call<{ code: string; value: string }[]>("GET", `boards/${kit}`);
      const orders = talk.filter(({ code }) => code === "b02a").map(({ value }) => value);
      assert.equal(orders.at(-1), "open_full");
    });
    assert.ok(await app.getByRole("button", { name: "Validate position" }).isDisabled());
    await press(app, "Close");
    await press(app, "Stop installation");
    await dashboard(app).waitFor();
    await eventually(async () => assert.ok(await areStill(home)));

    await press(app, "Start auto-learning");
    await sees(app, "Test your installation");
    await press(app, "Pass");
    await sees(app, "Determine the stops");
  });

  inHome("any phone can continue an interrupted installation from the gate's card", async (home) => {
    const kit = "QVN-438101_12AB";
    await home.control.reset("empty");
    const first = await pair(home, kit);
    await first.close();
    // The app has to close a leaf first: an open one can't show that it opens.
    await controlBoard(home, kit, { deed: "push its gate open" });
    // The board was told by mistake that the gate has one leaf. Until the installation is complete, both are tested.
    await controlBoard(home, kit, { values: { b011: "1" } });
    const page = await home.openApp({ signedIn: true });
    await page.context().grantPermissions(["geolocation"]);
    await press(page, "Connect to WiFi");
    await press(page, "Close");
    await press(page, "Connect to WiFi");
    await testMotors(page, kit);
    assert.deepEqual((await drives(home, kit)).slice(-2), ["close second", "open second"]);
    await press(page, "OK");
    await press(page, "To start");
    await sees(page, /^1\//);
    await page.reload();
    await sees(page, /Your gate still has to learn its way/);
    assert.ok(await areStill(home));

    await press(page, "Connect to WiFi");
    await press(page, "Pass");
    await press(page, "OK");
    await press(page, "To start");
    await sees(page, /^1\//);
    // The board works on while the app is closed.
    await page.goto("about:blank");
    await home.control.pass(300_000);
    await page.goto(`${home.origin}/app/`);
    await press(page, "Connect to WiFi");
    await sees(page, "Self-learning successful!");
    // The app saves that the gate has learnt its way, though nobody has pressed "Continue" yet.
    const checkLearnt = async () => {
      const gate = (await home.control.records()).find(({ name }) => name.startsWith("Gate_auto_named_"));
      assert.equal(await home.control.statusOf(Number(gate?.id), "__user_never_learnt"), "0");
    };
    await eventually(checkLearnt);
    await page.reload();
    await press(page, "Connect to WiFi");
    await page.getByRole("radio", { name: /^No/ }).click();
    await page.getByRole("textbox").last().fill("North gate");
    // If the cloud refuses the name, the app says so.
    await home.control.next({ method: "PUT", path: "my/objects/*", status: 503 });
    await tells(page, "North gate: the change was not saved", () => press(page, "Next"));
    assert.ok((await page.getByText(/the change was not saved/).count()) <= 1);
    await press(page, "Try again");
    await sees(page, "Before you start");
    await page.reload();
    await press(page, "Connect to WiFi");
    await joinWifi(page, "Maison", "wrong");
    await sees(page, "Authentication failed");
    await press(page, "OK");
    await press(page, "Yes, continue");
    await enterWifiPassword(page, "tournesol");
    await dashboard(page).waitFor();
    await sees(page, "North gate");
    await sees(page, "Gate closed");
  });

  inHome("a phone stops waiting for a board that another phone has put online", async (home) => {
    const gate = { typeName: "BorvaneToConnect", name: "Side gate" };
    const statuses = { __user_android_peripheralId: "C4:5B:BE:30:02:E2" };
    await home.control.reset([{ ...gate, realName: "io/kavela/gate/to_connect/4381030002E2", statuses }]);
    const openWifi = async () => {
      const page = await home.openApp({ signedIn: true });
      await page.context().grantPermissions(["geolocation"]);
      await press(page, "Connect to WiFi");
      return page;
    };
    await controlBoard(home, "QVN-438103_02E2", { reachable: false });
    const waiting = await openWifi();
    await sees(waiting, "The Bluetooth connection of your portal is not available");
    await controlBoard(home, "QVN-438103_02E2", { reachable: true });
    const other = await openWifi();
    await joinWifi(other, "Maison", "tournesol");
    await dashboard(waiting).waitFor();
    await sees(waiting, "Gate closed");
  });

  inHome("closing the app during the installation leaves no second gate and no moving leaf", async (home) => {
    const kit = "QVN-438103_56EF";
    await home.control.reset("empty");
    const page = await unpack(home, kit);
    // The request that registers the gate is the last one of this app that reaches the cloud.
    let hasEnded = false;
    const created = new Promise<void>((resolve) =>
      page.route("**/services/**", async (route) => {
        if (hasEnded) return;
        if (route.request().method() !== "POST" || !/my\/objects$/.test(route.request().url()))
          return route.continue();
        hasEnded = true;
        await route.fetch();
        resolve();
      }),
    );
    await press(page, "Identify");
    await created;
    await page.goto("about:blank");
    await page.unrouteAll();
    await page.goto(`${home.origin}/app/`);
    await press(page, "Connect to WiFi");
    await findKit(page);
    await identify(page);
    const gates = (await home.control.records()).filter(({ typeName }) => typeName === "Borvane");
    assert.equal(gates.length, 1);
    assert.ok(await home.control.statusOf(Number(gates[0]?.id), "__user_base_infos"));

    await controlBoard(home, kit, { travelTime: 60_000 });
    await press(page, "Test");
    await sees(page, "Does the first leaf of the gate open?");
    await eventually(async () => assert.equal(await areStill(home), false));
    await page.reload();
    await eventually(async () => assert.ok(await areStill(home)));
  });
});
