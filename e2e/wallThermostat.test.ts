import assert from "node:assert/strict";
import { after, before, test } from "node:test";
import {
  controlBoard,
  dashboard,
  enterWifiPassword,
  type Home,
  joinWifi,
  openMenuRow,
  openTesterCatalogue,
  press,
  sees,
  startHome,
  tells,
} from "./harness";

const BOARD = "SVO-482342_88B2";
const KEY = "4823420088B2";
/** The key of a thermostat that belongs to another account. */
const TAKEN = "4823420011E5";

let home: Home;

before(async () => {
  home = await startHome();
  await home.control.reset("empty");
});
after(() => home.close());

/** Registers the key in this phone's name, as if the cloud had done so and its answer had been lost. */
async function registerKey() {
  const { authorization = "" } = (await home.control.log()).findLast((entry) => entry.authorization) ?? {};
  const body = JSON.stringify({ name: "Gateway Thermostat 1", generatedKey: KEY });
  const headers = { authorization, "content-type": "application/json" };
  const answer = await fetch(`${home.origin}/services/velta/my/gateways`, { method: "POST", headers, body });
  assert.equal(answer.status, 200);
}

test("a wall thermostat is added by its board's key, and can later join another Wi-Fi or be added anew", async () => {
  const page = await openTesterCatalogue(home);
  const open = async () => {
    await page.getByText("GW thermostat").click();
    await press(page, "next");
  };
  await open();
  await controlBoard(home, BOARD, { values: { b001: TAKEN } });
  await press(page, "Add device");
  await sees(page, "this key is associated with someone else account");
  const written = (await home.control.log()).filter(({ kind }) => kind === "ble-write");
  assert.deepEqual(written, [], "somebody else's thermostat stays on its Wi-Fi");
  await home.control.next({ method: "GET", path: "my/gateways", status: 503, times: 1000 });
  await press(page, "Try again");
  await sees(page, "This key identifier is already in use");
  await home.control.recover();
  await controlBoard(home, BOARD, { values: { b001: "0000" } });
  await press(page, "Try again");
  await sees(page, "This key is not valid");
  await controlBoard(home, BOARD, { values: { b001: KEY }, failing: ["b001"] });
  await press(page, "Try again");
  await sees(page, "The Bluetooth connection of your device is not available");
  await controlBoard(home, BOARD, { failing: [], dropLink: true });
  await home.control.next({ method: "POST", path: "my/gateways", status: 503 });
  await tells(page, "An unexpected error has occurred.", () => press(page, "Try again"));
  await registerKey();
  await press(page, "Try again");

  await joinWifi(page, "Maison", "wrong");
  await sees(page, "Authentication failed");
  await press(page, "OK");
  await press(page, "Yes, continue");
  await enterWifiPassword(page, "tournesol");
  await sees(page, "please wait ...");
  await dashboard(page).waitFor();
  await press(page, "Thermostat: Details");
  await page.reload();
  await dashboard(page).waitFor();

  // An installed thermostat is found again when its power comes back.
  const findAgain = async () => {
    await controlBoard(home, BOARD, { reachable: false });
    await controlBoard(home, BOARD, { reachable: true });
    await openMenuRow(page, "Add a product");
    await open();
    await press(page, "Add device");
  };
  // With a new router, the thermostat gets another Wi-Fi, but keeps its record.
  const { id } = await home.control.record("Thermostat");
  await findAgain();
  await press(page, "next");
  await joinWifi(page, "Maison", "tournesol");
  await dashboard(page).waitFor();
  assert.equal((await home.control.record("Thermostat")).id, id);

  await findAgain();
  await home.control.next({ method: "DELETE", path: "my/gateways/*", status: 503 });
  await press(page, "clear key and restart");
  await tells(page, "An unexpected error has occurred.", () => press(page, "DELETE"));
  await press(page, "clear key and restart");
  await press(page, "DELETE");
  // If the board finds no network, the user types one in.
  await controlBoard(home, BOARD, { values: { b036: "[]" }, reactions: { b035: [] } });
  await press(page, "Choose your network");
  await sees(page, "482342");
  await page.getByRole("textbox").nth(0).fill("Maison");
  await page.getByRole("textbox").nth(1).fill("tournesol");
  await press(page, "test manual");
  await dashboard(page).waitFor();
  await press(page, "Thermostat: Details");
});
