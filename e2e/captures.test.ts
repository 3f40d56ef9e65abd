import assert from "node:assert/strict";
import { after, before, beforeEach, test } from "node:test";
import type { Frame, Page } from "playwright-core";
import {
  byTestId,
  gone,
  type Home,
  holdCode,
  openMenuRow,
  photograph,
  press,
  rest,
  seeTheDoor,
  startHome,
  tells,
  testerCatalogue,
} from "./harness";

const DOOR = 900;

let home: Home;

before(async () => {
  home = await startHome({ browserFlags: ["--use-fake-device-for-media-stream"] });
});
beforeEach(() => home.control.reset([{ typeName: "KavelaVDP", name: "Front door", id: DOOR }]));
after(() => home.close());

const tile = (page: Page | Frame, kind: "Video" | "Picture") =>
  page.getByRole("button", { name: new RegExp(`^${kind}, `) }).last();

/** Resolves once the film in front has played to this second. */
const playsTo = (page: Page, second: number) =>
  page.waitForFunction((wanted) => {
    const film = document.querySelector<HTMLVideoElement>('[data-testid="film"]');
    return film && film.videoWidth > 0 && film.currentTime >= wanted;
  }, second);

test("a video recorded at the door can be found by day and kind, played and shared", async () => {
  const page = await home.openApp({ signedIn: true });
  await page.context().grantPermissions(["microphone"], { origin: home.origin });
  await press(page, "Front door: Details");
  // This has to come before the first order to the door: after an order without an answer, the app reads everything
  // again, and "Try again" could vanish too early.
  await home.control.next({ method: "GET", path: "my/files/*", status: 503, times: 1000 });
  await press(page, "Events");
  await page.getByRole("button", { name: "Try again" }).waitFor();
  await home.control.recover();
  await press(page, "Try again");
  await gone(page.getByRole("button", { name: "Try again" }));
  await byTestId(page, "header-back").click();

  await press(page, "See who is there");
  await seeTheDoor(page);
  const record = page.getByRole("button", { name: "Hold to film" }).last();
  await record.hover();
  await tells(page, "start recording", () => page.mouse.down());
  await rest(page, 1500);
  await tells(page, "end recording", () => page.mouse.up());
  await press(page, "Take a picture");
  await press(page, "Hang up");
  await tile(page, "Video").waitFor();

  await press(page, "Events");
  await page.getByRole("heading", { name: "Today" }).waitFor();
  await page.getByRole("radio", { name: "Pictures" }).click();
  await gone(tile(page, "Video"));
  await page.getByRole("radio", { name: "Videos" }).click();
  await tile(page, "Video").click();
  await press(page, "Play again");
  await playsTo(page, 0.5);

  await press(page, "Full screen");
  await playsTo(page, 1);
  await press(page, "Leave full screen");
  // On a Mac, Chrome would otherwise open the system's own sheet for sharing.
  await page.evaluate(() => Object.assign(navigator, { canShare: undefined }));
  const saving = page.waitForEvent("download");
  await press(page, "Share");
  assert.match((await saving).suggestedFilename(), /^\d{14}\.webm$/);

  await press(page, "Newer capture");
  await press(page, "Older capture");
  await playsTo(page, 0.5);
  assert.equal(await page.getByRole("button", { name: "Older capture" }).count(), 0);
});

test("a picture opened from a door's page turns with the phone; so does a door bell's call over that page", async () => {
  await home.control.reset();
  const { page, app } = await home.openPhone({ signedIn: true });
  const answer = async (name: string) => {
    const { id } = await home.control.record(name);
    await home.control.call("POST", "deeds", { id, deed: "ring" });
    await press(app, "Answer");
  };
  const turn = async (isLandscape: boolean) => {
    await press(page, "Turn the phone");
    await app.waitForFunction((isLandscape) => innerWidth > innerHeight === isLandscape, isLandscape);
  };
  await home.control.call("POST", "records", [{ typeName: "KavelaVDP", name: "Stairs" }]);
  for (const door of ["Front door", "Stairs"]) {
    await answer(door);
    // Not by `press`: with `EAGER=1`, it would come in the very moment in which the button is enabled, and be lost.
    await app.getByRole("button", { name: "Take a picture" }).last().click();
    await press(app, "Hang up");
    await tile(app, "Picture").click();
    await app.getByRole("button", { name: "Full screen" }).waitFor();
  }
  await turn(true);
  await photograph(page, "door-phone-picture-lying");
  await turn(false);
  await press(page, "Back");
  await app.getByRole("heading", { name: "Stairs" }).waitFor();
  await answer("Street door bell");
  await app.getByRole("button", { name: "Hide my picture" }).waitFor();
  await turn(true);
});

test("a film that takes long to reach the cloud appears on the door's open page", async () => {
  const page = await home.openApp({ signedIn: true });
  await page.clock.install();
  await home.control.pace("real");
  await press(page, "Front door: Details");
  await press(page, "See who is there");
  await seeTheDoor(page);
  await page.getByRole("button", { name: "Hold to film" }).last().hover();
  await tells(page, "start recording", () => page.mouse.down());
  await tells(page, "end recording", () => page.mouse.up());
  await press(page, "Hang up");
  await page.getByText("No pictures or videos yet").waitFor();
  // Second by second, because the app would take a longer leap for a lost connection, and read everything again.
  for (let second = 0; second < 40; second += 1) {
    await home.control.pass(1000);
    await page.clock.runFor(1000);
  }
  await tile(page, "Video").waitFor();
});

test("pictures stay while the cloud gives them new addresses; films whose address has expired play and can be shared", async () => {
  await home.control.reset();
  for (const { id, name } of await home.control.records()) {
    if (name !== "Front door") await home.control.call("DELETE", `records/${id}`);
  }
  await home.control.tidiness("real");
  const page = await home.openApp({ signedIn: true });
  await page.clock.install();
  const fetched: string[] = [];
  page.on("request", (request) => request.url().includes(".webp") && fetched.push(request.url()));
  await press(page, "Front door: Details");
  await tile(page, "Picture").waitFor();
  const late = page.waitForResponse("**/my/files/*");
  await page.clock.runFor(3000);
  await (await late).finished();
  await rest(page, 300);
  assert.equal(fetched.length, await page.getByRole("button", { name: /^Picture, / }).count());

  const age = () => home.control.pass(20 * 60_000);
  await age();
  await tile(page, "Video").click();
  await playsTo(page, 0.5);
  await age();
  await page.evaluate(() => Object.assign(navigator, { canShare: undefined }));
  const saving = page.waitForEvent("download");
  await press(page, "Share");
  await saving;

  await page.route("**/captures/**", (route) => route.abort());
  await press(page, "Newer capture");
  const again = page.getByRole("button", { name: "Try again" });
  await press(page, "Full screen");
  await age();
  await page.unroute("**/captures/**");
  await again.click();
  await playsTo(page, 0.5);
  await press(page, "Pause");
  await press(page, "Play");
});

/** The wizard of a door phone stands among the products that testers see. */
async function openWizard() {
  const { page, app } = await home.openPhone({ signedIn: true, kept: testerCatalogue });
  await openMenuRow(app, "Add a product");
  await app.getByText("Doormen").click();
  await app.getByText("Video Doorman").click();
  return { page, app };
}

test("a door phone is added by its console's code; what the cloud refuses can be tried again", async () => {
  const { page, app } = await openWizard();
  await app.getByRole("button", { name: "Continue" }).first().click();
  await press(app, "Let's go !");
  await press(page, "Back");
  await press(app, "Let's go !");
  await app.getByRole("checkbox", { name: "The QR Code is displayed on the screen" }).click();
  await press(app, "Continue");
  await press(page, "Allow");
  await holdCode(page, "VDP7F31A2-1234");
  await app.getByText("The scanned code is not recognized.").waitFor();
  await press(page, "Take it away");
  await press(app, "restart");
  await holdCode(page, "VDP7F31A2-617725 ");
  await press(app, "following");

  const name = app.getByRole("textbox", { name: "Name your device" });
  await name.fill("Front door");
  await tells(app, /already assigned/, () => press(app, "FOLLOWING"));
  await name.fill("Garden door");
  await home.control.next({ method: "POST", path: "my/objects", status: 503 });
  await press(app, "FOLLOWING");
  await press(app, "Try again");
  await press(app, "FOLLOWING");
  await app.getByRole("checkbox", { name: "Gate" }).click();
  await photograph(page, "door-phone-openings");
  await home.control.next({ method: "PUT", path: "my/objects/*", status: 503 });
  await tells(app, "Garden door: the command was not carried out", () => press(app, "TO END"));
  await press(app, "TO END");
  await app.getByText("Addition completed").waitFor();
  await press(app, "OK");

  await app.getByRole("slider", { name: "Open the door" }).waitFor();
  await gone(app.getByRole("slider", { name: "Open the gate" }));
  await press(app, "Settings");
  await app.getByRole("checkbox", { name: "Portal" }).click();
  await home.control.next({ method: "PUT", path: "my/objects/*", status: 503 });
  await tells(app, "Garden door: the change was not saved", () => press(app, "TO END"));
  await press(app, "TO END");
  await app.getByText("Updated option(s)").waitFor();
  await press(app, "OK");
  await app.getByRole("slider", { name: "Open the gate" }).waitFor();
  assert.deepEqual((await home.control.commands()).at(-1), 'CONF {"doors":{"setup":"both"}}');
});
