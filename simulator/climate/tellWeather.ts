import { Device } from "../devices/device";
import type { Home } from "../world/home";

const HALF_HOUR = 30 * 60_000;
const DAY = 48 * HALF_HOUR;
/** Degrees between the mean of a day and its warmest hour. */
const SWING = 5;

const wave = (time: number) => SWING * Math.sin((2 * Math.PI * (time - DAY / 3)) / DAY);
const timeOf = (date: Date) => date.toTimeString().slice(0, 5);

function live(weather: Device): void {
  const { clock } = weather.home;
  const before = clock.now();
  const report = () => {
    const now = clock.now();
    const temperature = Number(weather.get("temperature")) + wave(now) - wave(before);
    const time = timeOf(new Date(now));
    const isDay = time >= (weather.get("sunrise") ?? "") && time < (weather.get("sunset") ?? "24");
    const sky = weather.get("sky_icon")?.replace("_night", "");
    weather.report({ temperature: temperature.toFixed(1), sky_icon: `${sky}${isDay ? "" : "_night"}` });
    live(weather);
  };
  weather.move(HALF_HOUR, report);
}

/** Reports warm afternoons, cool nights, and the night's icons while the sun is down. */
export function tellWeather(home: Home): void {
  home.subscribe((event) => {
    if (event.type === "added" && event.record.typeName === "WeatherSupport")
      live(new Device(event.record, home));
  });
}
