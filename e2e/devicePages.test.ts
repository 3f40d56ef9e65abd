import assert from "node:assert/strict";
import { after, before, test } from "node:test";
import type { Page } from "playwright-core";
import { eventually } from "../simulator/testing/eventually";
import { dashboard, gone, type Home, photograph, press, startHome, tells } from "./harness";

let home: Home;
let page: Page;

before(async () => {
  home = await startHome();
  page = await home.openApp({ signedIn: true });
});
after(() => home.close());

async function openPageOf(
  record: { name: string; typeName: string; statuses?: object },
  ...others: object[]
) {
  await home.control.reset([...others, record]);
  await page.reload();
  await dashboard(page).waitFor();
  await press(page, `${record.name}: Details`);
  await page.getByRole("heading", { name: record.name }).last().waitFor();
}

/** The switch of a planned task on the page in front. */
const taskSwitch = (name: string, state: { checked?: boolean; disabled?: boolean } = {}) =>
  page.getByRole("switch", { name, exact: true, ...state });

const planned = ["Programming", "Programming 2"];
const pages: [typeName: string, tasks: string[]][] = [
  ["KavelaLight", [...planned, "Timer"]],
  ["EzspLight", [...planned, "Timer"]],
  ["Kavela2ChLight", [...planned, "Timer"]],
  ["KavelaPlugIn", [...planned, "Timer"]],
  ["KavelaModuleShutter", ["Opening", "Closing"]],
  ["KavelaModuleGate", planned],
];

for (const [typeName, tasks] of pages) {
  test(`the page of a ${typeName} offers its tasks`, async () => {
    await openPageOf({ typeName, name: "Device" });
    for (const task of tasks) await taskSwitch(task, { disabled: true }).waitFor();
    assert.equal(await page.getByText("To modify", { exact: true }).count(), tasks.length);
  });
}

test("a group of two-channel lights is offline only while all its modules are", async () => {
  const module = { typeName: "Kavela2ChLight", connected: false };
  await openPageOf(
    { typeName: "composite", name: "Both", ...{ components: [711, 712] } },
    { ...module, id: 711, name: "First" },
    { ...module, id: 712, name: "Second" },
  );
  // The three cards behind this page say it, too: the group's and its modules'.
  await page.getByText("Disconnected object").nth(3).waitFor();
  await home.control.report(712, "present", "1");
  await gone(page.getByText("Disconnected object").nth(1));
});

test("each press on a preset colour is sent to the light", async () => {
  await openPageOf({ typeName: "KavelaLight", name: "Lamp" });
  await press(page, "Sleep");
  await eventually(async () => assert.equal(await home.control.statusOf("Lamp", "color"), "#3f5ad6"));
  await press(page, "Sleep");
  await eventually(async () =>
    assert.deepEqual(await home.control.commands(), ["COLOR #3F5AD6", "COLOR #3F5AD6"]),
  );
  await photograph(page, "lightPage");
});

test("a device's page shows at once when its tasks are added, changed or deleted", async () => {
  const [plug, task] = [700, 701];
  const name = `__Task-Schedule-Default-${plug}`;
  await openPageOf({ ...{ id: plug }, typeName: "KavelaPlugIn", name: "Heater" });
  await home.control.call("POST", "records", [
    {
      ...{ id: task, typeName: "SchedulerTask", name, eventId: `event/scheduler/task/${name}/` },
      description: { date: "00 30 7 ? * 2,3,4,5,6", scenarioId: 1 },
    },
  ]);
  await page.getByText("07:30", { exact: true }).waitFor();
  await page.getByLabel("Monday, Tuesday, Wednesday, Thursday, Friday").waitFor();

  await home.control.next({ method: "PUT", path: "/services/velta/my/objects/*", status: 409 });
  await tells(page, "Heater: the change was not saved", () =>
    taskSwitch("Programming", { checked: true }).click(),
  );
  await taskSwitch("Programming", { checked: true }).click();
  await taskSwitch("Programming", { checked: false }).waitFor();
  await eventually(async () => assert.equal((await home.control.record(task)).flags.deactivated, true));

  await home.control.call("DELETE", `records/${task}`);
  await taskSwitch("Programming", { disabled: true }).waitFor();
});

test("a page that fails because of a broken record says so, and works again once the record is repaired", async () => {
  const [plug, task] = [700, 701];
  const name = `__Task-Schedule-Default-${plug}`;
  const plan = (description: object) => ({
    ...{ id: task, typeName: "SchedulerTask", name, eventId: `event/scheduler/task/${name}/` },
    description,
  });
  await home.control.reset([
    { id: plug, typeName: "KavelaPlugIn", name: "Pump" },
    plan({ date: 203001010730, scenarioId: 1 }),
  ]);
  await page.reload();
  await press(page, "Pump: Details");
  await page.getByText("An unexpected error has occurred.").waitFor();
  await press(page, "back");
  await dashboard(page).waitFor();

  await home.control.call("DELETE", `records/${task}`);
  // The cloud may send a text of digits as a number, as `days` here.
  await home.control.call("POST", "records", [plan({ event: "sunset", offset: 0, days: 7, scenarioId: 1 })]);
  await press(page, "Pump: Details");
  await page.getByLabel("Saturday", { exact: true }).waitFor();
});

test("a probe's page shows its curve for the chosen range, and says so when there is no curve or no answer", async () => {
  const probe = 700;
  await openPageOf({
    ...{ id: probe },
    typeName: "KavelaProbe",
    name: "Thermometer",
    statuses: { temperature: "19" },
  });
  // On a busy machine, the app reads the curve twice as it starts. Once a report is shown, both readings have been
  // asked for: the failure below then meets the month's.
  await home.control.report(probe, "temperature", "21.4");
  await page.getByText("21", { exact: true }).last().waitFor();
  const curve = page.getByRole("img", { name: "temperature" });
  const box = await curve.boundingBox();
  assert(box);
  await home.control.next({ method: "GET", path: "my/graphs/*", status: 500 });
  const month = page.getByRole("radio", { name: "month" });
  const height = (await month.boundingBox())?.y;
  await month.click();
  await page.getByText("Try again").waitFor();
  assert.equal((await month.boundingBox())?.y, height, "the buttons stay under the finger");
  await press(page, "Try again");
  await curve.click({ position: { x: box.width - 16, y: 200 } });
  await page.getByText(/,21°C$/).waitFor();
  await photograph(page, "probePage");

  await openPageOf({ typeName: "KavelaHeater", name: "Heater", statuses: { temperature: "--" } });
  await page.getByText("No data available").waitFor();

  const first = { temperature: [{ t: Date.now(), v: 20 }] };
  await page.route("**/my/graphs/*", (route) => route.fulfill({ json: { resource: { data: first } } }));
  await openPageOf({ typeName: "KavelaHeater", name: "New heater" });
  for (const shown of [curve.locator("circle"), curve.getByText(/^\d\dh\d\d$/)]) await shown.waitFor();
});

test("the user can delete a group that contains the weather", async () => {
  // Only a group has a card that leads to the weather.
  const weather = { id: 710, typeName: "WeatherSupport", name: "Lyon" };
  const group = { typeName: "composite", name: "Outside", components: [710] };
  await openPageOf(group, weather);
  await press(page, "Delete object");
  await press(page, "DELETE");
  await dashboard(page).waitFor();
  await eventually(async () =>
    assert.deepEqual(
      (await home.control.records()).filter(({ name }) => name === "Outside"),
      [],
    ),
  );
  await gone(page.getByRole("heading", { name: "Outside" }));
});
