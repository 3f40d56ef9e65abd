import assert from "node:assert/strict";
import { after, before, test } from "node:test";
import { gone, type Home, photograph, press, sees, startHome } from "./harness";
import { findNavigation, goTo } from "./routes";

let home: Home;

before(async () => {
  home = await startHome();
});
after(() => home.close());

test("a probe and heaters become exactly one thermostat, though the cloud refuses each step at first", async () => {
  await home.control.reset([
    { id: 501, typeName: "KavelaProbe", name: "Thermometer" },
    { id: 502, typeName: "KavelaHeater", name: "Radiator" },
    { id: 503, typeName: "KavelaPlugIn", name: "Towel rail", realName: "Towel rail" },
    { id: 504, typeName: "KavelaHeater", name: "Spare heater" },
  ]);
  const page = await home.openApp({ signedIn: true });
  // The wizard offers only the devices that are loaded when it opens.
  await page.getByRole("heading", { name: "Thermometer" }).waitFor();
  await findNavigation(page);
  // No product of the catalogue leads here yet.
  await goTo(page, { path: ["App", "AddProduct", "AddThermostat"] });

  await sees(page, "Select a sensor below");
  await press(page, "Next");
  const next = page.getByRole("button", { name: "Next" });
  await sees(page, "Select Heater(s)");
  assert.ok(await next.isDisabled());
  for (const heater of ["Towel rail", "Spare heater", "Radiator"]) await press(page, heater);
  await home.control.call("DELETE", "records/504");
  await press(page, "Next");
  await sees(page, "No thanks");
  await press(page, "Next");

  await press(page, "A");
  const hours = page.getByRole("spinbutton").first();
  for (let hour = 0; hour < 10; hour += 1) await hours.press("ArrowUp");
  await press(page, "modifier");
  await press(page, "Add a time slot");
  await sees(page, "Comfort");
  await press(page, "Next");
  await sees(page, "And at the weekend?");
  await press(page, "Next");
  await sees(page, /away during the day/);
  await press(page, "Next");
  await press(page, "Frost protection");
  await press(page, "Next");

  await page.getByRole("textbox").last().fill("Towel rail");
  await press(page, "Next");
  await sees(page, /Please choose another name/);
  await press(page, "OK");
  await page.getByRole("textbox").last().fill("Bathroom");
  await home.control.next({ method: "GET", path: "server/apps", status: 503 });
  await press(page, "Next");
  await home.control.next({ method: "POST", path: "my/objects", status: 503 });
  await press(page, "Try again");
  await sees(page, "An error has occurred while creating the thermostat");
  // The cloud has created the thermostat all the same.
  const seed = { typeName: "application", appName: "Thermostat", name: "Bathroom", realName: "Bathroom" };
  await home.control.call("POST", "records", [seed]);
  await home.control.next({ method: "PUT", path: "my/objects/*", status: 503 });
  await press(page, "Try again");
  await gone(page.getByText("Your schedule is being created."));
  await press(page, "Try again");
  await press(page, "See thermostat");
  await page.getByRole("heading", { name: "Bathroom" }).last().waitFor();

  const made = (await home.control.records()).filter(({ name }) => name === "Bathroom");
  assert.equal(made.length, 1);
  const parameters = made[0]?.parameters as { name: string; value: unknown }[];
  assert.deepEqual(
    parameters.slice(0, 2).map(({ value }) => value),
    [501, [503, 502]],
  );
  const slots: { day: number; hstart: number; mode: string }[] = JSON.parse(String(parameters[3]?.value));
  const monday = slots.filter(({ day }) => day === 1).map(({ hstart, mode }) => `${hstart} ${mode}`);
  assert.deepEqual(monday, ["0 FROST_FREE", "6 ECO", "8 COMFORT", "10 ECO", "22 FROST_FREE"]);

  // Each hour of the thermostat's week has a setpoint, which its settings show.
  await home.control.call("POST", "clock", { now: new Date(2030, 2, 4, 23).getTime() });
  assert.equal(Number(await home.control.statusOf("Bathroom", "setpoint")), 7);
  await press(page, "Settings");
  for (const setpoint of ["21°C", "19°C"]) await sees(page, setpoint);
  await photograph(page, "applicationSetpoints");
});
