import type { Home } from "../world/home";
import { followCalendars } from "./followCalendars";
import { followSun } from "./followSun";
import { runThermostats } from "./regulate";
import { tellWeather } from "./tellWeather";
import { warmRooms } from "./warmRooms";

/** Rooms warm up and cool down, thermostats heat them, and outside the weather and the sun change. */
export function runClimate(home: Home): void {
  warmRooms(home);
  runThermostats(home);
  followCalendars(home);
  followSun(home);
  tellWeather(home);
}
