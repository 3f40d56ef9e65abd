import { addBasics, addRecord } from "../homes/builder";
import { World } from "../world/world";

const HOUR = 60 * 60 * 1000;

const slot = (hstart: number, hstop: number, mode: string) => ({
  ...{ day: 1, hstart, mstart: 0, hstop, mstop: 0 },
  mode,
});

interface Seed {
  typeName: string;
  appName?: string;
  parameters?: Record<string, string>;
}

test.each<[string, Seed, string, string]>([
  ["the regulation", { typeName: "application", appName: "Régulation_de_température" }, "__th_mode", "auto"],
  [
    "a thermostat application",
    {
      ...{ typeName: "application", appName: "Thermostat" },
      parameters: {
        modes: '{"OFF":5,"ECO":17,"COMFORT":20}',
        timeSlots: JSON.stringify([slot(0, 6, "OFF"), slot(6, 12, "ECO"), slot(12, 20, "COMFORT")]),
      },
    },
    "mode",
    "auto",
  ],
  ["a thermostat on the wall", { typeName: "Thermostat_482342" }, "calendar", "100000501060017011200200"],
])("%s heats its room to the setpoints of its week", (_, seed, status, value) => {
  const world = new World();
  const { home } = world.addAccount("somebody@kyvo.test", "secret", "Somebody");
  const morning = new Date(2030, 2, 4, 5).getTime();
  world.clock.set(morning);
  addBasics(home, "1");
  const probe = addRecord(home, { typeName: "KavelaProbe", name: "Probe", statuses: { temperature: "15" } });
  const heater = addRecord(home, { typeName: "KavelaHeater", name: "Heater" });
  const thermostat = addRecord(home, {
    ...{ name: "Thermostat", ...seed },
    parameters: { probe_id: String(probe.id), heater_ids: [heater.id], ...seed.parameters },
  });
  const temperatureAfter = (hours: number) => {
    world.clock.set(morning + hours * HOUR);
    return Number(probe.statuses.get("temperature")?.value);
  };

  home.report(thermostat, status, value);
  const [night = 0, eco = 0, comfort = 0] = [0.5, 3, 9].map(temperatureAfter);
  world.clock.stop();
  expect(night).toBeLessThanOrEqual(15);
  expect(Math.abs(eco - 17)).toBeLessThan(0.5);
  expect(Math.abs(comfort - 20)).toBeLessThan(0.5);
});

test.each([
  ["in June", new Date(2030, 5, 21, 12), 15.5, 16.5],
  ["in December", new Date(2030, 11, 21, 12), 8, 9],
])("%s, the simulated day in Lyon is as long as the real one", (_, day, shortest, longest) => {
  const world = new World();
  const { home } = world.addAccount("somebody@kyvo.test", "secret", "Somebody");
  const lyon = addRecord(home, { typeName: "WeatherSupport", name: "Lyon", realName: "id-2996944" });
  world.clock.set(day.getTime());
  world.clock.stop();
  const hourOf = (event: string) => {
    const [hours, minutes] = (lyon.statuses.get(event)?.value ?? "").split(":").map(Number);
    return Number(hours) + Number(minutes) / 60;
  };
  // In the time zone of the tests, the sun may set in Lyon after midnight.
  const hours = (hourOf("sunset") - hourOf("sunrise") + 24) % 24;
  expect(hours).toBeGreaterThan(shortest);
  expect(hours).toBeLessThan(longest);
});
