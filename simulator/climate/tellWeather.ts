import { Device } from "../devices/device";
import type { Home } from "../world/home";
import { warmthAt } from "./seasons";

const HALF_HOUR = 30 * 60_000;

const timeOf = (date: Date) => date.toTimeString().slice(0, 5);

/** `counted`: the degrees by which the hour and the season have already changed the reported temperature. */
function live(weather: Device, counted = 0): void {
  const now = weather.home.clock.now();
  const { ofDay, ofYear } = warmthAt(now);
  const degrees = 5 * ofDay + 8 * ofYear;
  const time = timeOf(new Date(now));
  const isDay = time >= (weather.get("sunrise") ?? "") && time < (weather.get("sunset") ?? "24");
  const sky = weather.get("sky_icon")?.replace("_night", "");
  weather.report({
    temperature: (Number(weather.get("temperature")) + degrees - counted).toFixed(1),
    sky_icon: `${sky}${isDay ? "" : "_night"}`,
  });
  weather.move(HALF_HOUR, () => live(weather, degrees));
}

/** Reports warm afternoons and summers, cool nights and winters, and the night's icons while the sun is down. */
export function tellWeather(home: Home): void {
  home.subscribe((event) => {
    if (event.type === "added" && event.record.typeName === "WeatherSupport")
      live(new Device(event.record, home));
  });
}
