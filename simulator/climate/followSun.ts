import { getTimes } from "suncalc";
import { Device } from "../devices/device";
import type { Home } from "../world/home";
import { places } from "../world/places";

const known = Object.values(places).flat();
const timeOf = (moment: Date | null) => moment?.toTimeString().slice(0, 5) ?? "";

/** Weather records are named after their place, as "id-2996944". Any other is taken to lie in Lyon. */
function sunOf({ record, home }: Device) {
  const place = known.find(([id]) => record.realName === `id-${id}`);
  const [, , latitude, longitude] = place ?? ["", "", 45.76, 4.84];
  const { sunrise, sunset } = getTimes(new Date(home.clock.now()), latitude, longitude);
  return { sunrise: timeOf(sunrise), sunset: timeOf(sunset) };
}

function untilMidnight(now: number): number {
  const midnight = new Date(now);
  midnight.setHours(24, 0, 0, 0);
  return midnight.getTime() - now;
}

function tellAgain(weather: Device): void {
  const tell = () => {
    weather.report(sunOf(weather));
    tellAgain(weather);
  };
  weather.move(untilMidnight(weather.home.clock.now()), tell, "sun");
}

/** Has each weather record report its place's sunrise and sunset, again at each midnight. */
export function followSun(home: Home): void {
  const start = (weather: Device) => {
    weather.report(sunOf(weather));
    tellAgain(weather);
  };
  home.subscribe((event) => {
    if (event.type === "added" && event.record.typeName === "WeatherSupport")
      start(new Device(event.record, home));
  });
  home.clock.onRewind(() => {
    for (const record of home.ofType("WeatherSupport")) start(new Device(record, home));
  });
}
