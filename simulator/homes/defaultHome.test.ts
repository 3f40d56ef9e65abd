import { World } from "../world/world";
import { furnishDefaultHome } from "./defaultHome";

test.each([
  ["03:00", "off", "eco", 17],
  ["07:30", "on", "comfort", 19],
  ["12:00", "on", "comfort-2", 17],
  ["20:00", "on", "comfort", 19],
  ["23:30", "off", "eco", 17],
])("a demo home created at %s heats as planned, and less on holiday", (time, heater, radiator, setpoint) => {
  const world = new World();
  const { home } = world.addAccount("somebody@kyvo.test", "secret", "Somebody");
  const start = new Date(`2030-03-03T${time}`).getTime();
  world.clock.set(start);
  furnishDefaultHome(home);
  const thermostats = ["Children's thermostat", "Hallway thermostat"];
  const find = (name: string) => [...home.records.values()].find((record) => record.name === name);
  const read = (name: string, status = "status") => find(name)?.statuses.get(status)?.value;
  const heating = () => ({
    planned: [read("Bathroom heater"), read("Living room radiator")],
    setpoints: thermostats.map((name) => Number(read(name, "setpoint"))),
    // Their rooms are warm enough.
    regulated: [read("Bedroom heater"), read("Children's radiator")],
  });
  const expected = {
    planned: [heater, radiator],
    setpoints: [setpoint, setpoint],
    regulated: ["off", "frost-free"],
  };

  expect(heating()).toEqual(expected);
  world.clock.set(start + 10 * 60_000);
  expect(heating()).toEqual(expected);
  for (const [mode, aim] of Object.entries({ holiday: 12, auto: setpoint })) {
    for (const record of thermostats.flatMap((name) => find(name) ?? [])) home.report(record, "mode", mode);
    expect(heating().setpoints).toEqual([aim, aim]);
  }
  world.clock.stop();
});
