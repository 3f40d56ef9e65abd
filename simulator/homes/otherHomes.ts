/*
 * Fills a given home with records through the builder's helpers, as a small second home, a nearly
 * bare one or a large one.
 */
import { thermostatKeys } from "../boards/defaultBoards";
import type { Home } from "../world/home";
import { addBasics, addRecord, place } from "./builder";

export function furnishSecondHome(home: Home): void {
  addBasics(home, "0B90E2");
  place(home, "Studio", [
    ["KavelaLight", "Desk lamp"],
    ["KavelaPlugIn", "Printer"],
    ["KavelaModuleShutter", "Skylight shutter"],
  ]);
  home.addGateway("Hall thermostat", thermostatKeys.taken);
  addRecord(home, { typeName: "WeatherSupport", name: "Ghent", realName: "id-2797656" });
}

export function furnishEmptyHome(home: Home): void {
  addRecord(home, { typeName: "Scheduler", name: "Scheduler" });
}

const manyKinds = [
  ["KavelaLight", "Lamp"],
  ["KavelaPlugIn", "Plug"],
  ["KavelaModuleShutter", "Shutter"],
  ["KavelaHeater", "Heater"],
  ["KavelaProbe", "Thermometer"],
] as const;

export function furnishLargeHome(home: Home): void {
  addBasics(home, "0C1000");
  for (let number = 1; number <= 1000; number++) {
    // The remainder walks through the five kinds: 1 gives "Plug 1", 4 gives "Thermometer 4" and 5
    // wraps round to "Lamp 5".
    const [typeName, name] = manyKinds[number % manyKinds.length] ?? manyKinds[0];
    // Rounding up puts 1 to 100 on Floor 1 and 101 on Floor 2, which ends at Floor 10 for 1000.
    place(home, `Floor ${Math.ceil(number / 100)}`, [[typeName, `${name} ${number}`]]);
  }
}
