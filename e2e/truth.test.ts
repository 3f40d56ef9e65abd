import assert from "node:assert/strict";
import { after, before, beforeEach, test } from "node:test";
import type { Frame, Page, Request } from "playwright-core";
import { eventually } from "../simulator/testing/eventually";
import {
  byTestId,
  dashboard,
  demo,
  gone,
  type Home,
  openLogin,
  photograph,
  press,
  signIn,
  startHome,
  tells,
} from "./harness";

let home: Home;

before(async () => {
  home = await startHome();
});
beforeEach(() =>
  home.control.reset([
    { typeName: "KavelaPlugIn", name: "Lamp" },
    { typeName: "KavelaPlugIn", name: "Fan" },
  ]),
);
after(() => home.close());

const lamp = (page: Page | Frame, isOn: boolean) => page.getByRole("switch", { name: "Lamp", checked: isOn });
const badge = (page: Page | Frame) => page.getByTestId("network-badge");
const socket = (order: string) => home.control.call("POST", "socket", { do: order });

async function switchByHand(isOn: boolean) {
  const { id } = await home.control.record("Lamp");
  await home.control.report(id, "status", isOn ? "on" : "off");
}

/** Calls `cause`, and resolves once the app has signed in to a new event channel. */
async function opensChannel(cause: () => Promise<unknown>) {
  const signIns = async () => (await home.control.log()).filter(({ kind }) => kind === "frame-in").length;
  const before = await signIns();
  await cause();
  await eventually(async () => assert.ok((await signIns()) > before));
}

async function openHome(): Promise<Page> {
  const page = await home.openApp({ signedIn: true });
  await lamp(page, false).waitFor();
  return page;
}

test("the app shows a change that happens after it has loaded the home and before the event channel opens", async () => {
  const page = await openHome();
  for (const isOn of [true, false]) {
    await home.control.next({ path: "/ws", hold: "channel" });
    // The home changes after the cloud has read it for its answer, and before the channel opens.
    await page.route(
      "**/my/objects?all",
      async (route) => {
        const response = await route.fetch();
        await switchByHand(isOn);
        if (isOn) await home.control.call("POST", "records", [{ typeName: "KavelaPlugIn", name: "Radio" }]);
        await route.fulfill({ response });
        await home.control.letGo("channel");
      },
      { times: 1 },
    );
    await page.reload();
    await lamp(page, isOn).waitFor();
    await page.getByRole("heading", { name: "Radio" }).waitFor();
  }
});

test("if the event channel opens in time, the app loads the home only once when it starts", async () => {
  const page = await openHome();
  const readings: string[] = [];
  page.on("request", (request) => {
    if (request.url().endsWith("my/objects?all")) readings.push(request.url());
  });
  // The reading waits only briefly for the channel. With the phone's clock stopped, it waits until the channel is open.
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 60_000);
  const reading = page.waitForRequest("**/my/objects?all");
  await page.reload();
  await reading;
  await page.clock.resume();
  await lamp(page, false).waitFor();
  // Once the channel's first report is shown, the app has sent every request that the open channel causes.
  await switchByHand(true);
  await lamp(page, true).waitFor();
  assert.equal(readings.length, 1);
});

/** After each of these, the phone has to find out whether a channel that looks open is dead. */
const occasions: Record<string, (phone: Page, app: Frame) => Promise<unknown>> = {
  "the app comes to the front": async (phone) => {
    await press(phone, "Home screen");
    await press(phone, "Open Kyvo");
  },
  "the network changes": (phone) => phone.getByLabel("Mobile data").click(),
  "no report follows a command": (_, app) => app.getByRole("switch", { name: "Lamp" }).click(),
};

for (const [occasion, happen] of Object.entries(occasions)) {
  test(`a dead event channel that looks open is replaced when ${occasion}`, async () => {
    const { page, app } = await home.openPhone({ signedIn: true });
    await lamp(app, false).waitFor();
    await socket("mute");
    // The old channel stays silent: only a new one can bring the report below.
    await opensChannel(() => happen(page, app));
    const { id } = await home.control.record("Fan");
    await home.control.report(id, "status", "on");
    await app.getByRole("switch", { name: "Fan", checked: true }).waitFor();
    assert.equal(await badge(app).count(), 0);
    await page.close();
  });
}

test("when a dead event channel can't be replaced, the network badge appears", async () => {
  const { page, app } = await home.openPhone({ signedIn: true });
  await lamp(app, false).waitFor();
  await socket("mute");
  await socket("refuse");
  await press(page, "Home screen");
  await press(page, "Open Kyvo");
  await badge(app).waitFor();
  await socket("accept");
  await gone(badge(app));
  await page.close();
});

test("a command whose answer got lost isn't reported as failed if the device has obeyed", async () => {
  const page = await openHome();
  let arrives = true;
  await page.route("**/my/objects/*", async (route) => {
    if (route.request().method() !== "PUT") return route.continue();
    if (arrives) await route.fetch();
    await route.abort();
  });
  await page.getByRole("switch", { name: "Lamp" }).click();
  // Either text would be wrong. The second comes where the cloud doesn't say in time what became of the command.
  const failure = /Lamp: (the command was not carried out|no answer came)/;
  await assert.rejects(page.getByText(failure).waitFor({ timeout: 4000 }));
  assert(await lamp(page, true).isVisible());

  arrives = false;
  await tells(page, failure, () => page.getByRole("switch", { name: "Lamp" }).click());
  await lamp(page, true).waitFor();
});

test("a malformed record spoils only its own device's picture", async () => {
  await home.control.reset([
    { typeName: "KavelaPlugIn", name: "Lamp" },
    { typeName: "KavelaPlugIn", name: "Odd", statusImages: [null] },
    { typeName: "Strange", name: "Odder" },
  ]);
  const page = await openHome();
  await page.getByRole("switch", { name: "Odd", exact: true }).waitFor();

  await page.route("**/my/objects?all", async (route) => {
    const text = await (await route.fetch()).text();
    await route.fulfill({ body: text.replace('"name":"Odder"', '"name":"Odder","img":{}') });
  });
  const told = page.getByText("An unexpected error has occurred.").waitFor();
  await page.reload();
  await told;
  await page.getByRole("heading", { name: "Odder" }).waitFor();
  await page.getByRole("switch", { name: "Lamp" }).waitFor();
  await photograph(page, "oddRecords");
  // A reading that is still on its way would otherwise outlive its page.
  await page.unrouteAll({ behavior: "wait" });
});

test("a phone that has lost its session signs in again with the stored account", async () => {
  const page = await openHome();
  await page.evaluate(
    () =>
      new Promise((resolve) => {
        const request = indexedDB.open("secureStorage", 1);
        request.onsuccess = () => {
          const change = request.result.transaction("entries", "readwrite");
          change.objectStore("entries").delete("sessionid");
          change.oncomplete = resolve;
        };
      }),
  );
  await page.reload();
  await lamp(page, false).waitFor();
});

test("right after a sign-in, a device of an unknown type is shown as the type that the cloud's configuration names", async () => {
  await home.control.reset([{ typeName: "Firefly", name: "Lantern" }]);
  const page = await home.openApp();
  const asked: string[] = [];
  await page.route("**/distantConfig.json", async (route) => {
    // The configuration comes after the devices.
    await page.waitForResponse("**/my/objects?all");
    await route.fulfill({ json: { products: { Firefly: { mapTo: "KavelaLight" } } } });
  });
  page.on("request", (request) => asked.push(request.url()));
  await page.reload();
  await byTestId(page, "login").waitFor();
  // Before the sign-in, the app asks the cloud for nothing.
  assert.deepEqual(
    asked.filter((address) => /services|download/.test(address)),
    [],
  );
  await signIn(page);
  await page.getByRole("switch", { name: "Lantern" }).waitFor();
});

test("a hotel network's page in place of the cloud's answer doesn't sign the user in", async () => {
  const page = await home.openApp();
  await page.route("**/login", (route) =>
    route.fulfill({ contentType: "text/html", body: "<h1>Welcome</h1>" }),
  );
  await openLogin(page);
  await byTestId(page, "login").fill(demo.email);
  await byTestId(page, "password").fill(demo.password);
  await byTestId(page, "componentButtonValidate").click();
  await page.getByRole("dialog").waitFor();
  assert.equal(await dashboard(page).count(), 0);
});

test("while the cloud refuses only the list of devices, the app asks for it less and less often", async () => {
  const page = await openHome();
  await home.control.next({ path: "my/objects", status: 401, times: 1000 });
  const refusals = async () => (await home.control.log()).filter(({ status }) => status === 401).length;
  const unanswered = new Set<Request>();
  page.on("request", (request) => request.url().includes("/services/") && unanswered.add(request));
  const settle = (request: Request) => unanswered.delete(request);
  page.on("requestfinished", settle).on("requestfailed", settle);
  await page.clock.install();
  await page.reload();
  await eventually(async () => assert.ok(await refusals()));
  await page.clock.pauseAt(Date.now() + 60_000);
  /** Moves the phone's clock on, and waits for the cloud's answers each second. Resolves to the number of refusals. */
  const passSeconds = async (seconds: number) => {
    const before = await refusals();
    for (let second = 0; second < seconds; second++) {
      await page.clock.runFor(1000);
      await eventually(async () => {
        // Once this request is answered, the app has sent every request that the last answer causes.
        await page.evaluate(() => fetch("/_sim/boards"));
        assert.equal(unanswered.size, 0);
      });
    }
    return (await refusals()) - before;
  };
  const [early, late] = [await passSeconds(60), await passSeconds(60)];
  assert(early > 0 && 2 * late <= early, `at most half as many in the second minute: ${early}, then ${late}`);
});

test("a ring can be answered on a phone whose clock is wrong", async () => {
  await home.control.reset();
  const { page, app } = await home.openPhone({ signedIn: true });
  await page.clock.install({ time: Date.now() + 600_000 });
  await press(page, "Home screen");
  const door = page.getByRole("listitem").filter({ hasText: "Front door" });
  await door.getByRole("button", { name: "ring", exact: true }).click();
  await press(page, "accept");
  await app.getByRole("button", { name: "Hang up" }).last().waitFor();
  await page.close();
});

test("a browser that refuses to store anything still shows the home live", async () => {
  const page = await home.openApp({ path: "?" });
  await page.addInitScript(() => {
    const refuse = () => {
      throw new DOMException("Access is denied for this document.", "SecurityError");
    };
    Object.defineProperty(window, "localStorage", { get: refuse });
    IDBFactory.prototype.open = refuse;
  });
  await page.reload();
  await signIn(page);
  await lamp(page, false).waitFor();
  await opensChannel(() => socket("close"));
  await switchByHand(true);
  await lamp(page, true).waitFor();
});
