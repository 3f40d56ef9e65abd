import { scheduleSunTask } from "../scheduling/scheduleTask";
import type { DeviceKind } from "./types";

/** The weather at a place, through which tasks at sunrise or sunset are planned. `followSun` reports both times. */
export const weather: DeviceKind[] = [
  {
    typeName: "WeatherSupport",
    className: "Weather",
    path: "weather",
    virtual: true,
    statusImages: [{ status: "sky_icon", iconSet: "weather" }],
    statuses: {
      sky_icon: "scattered_clouds",
      // The mean of a year. `tellWeather` adds the season and the hour.
      temperature: "13.4",
      humidity: "62",
      pressure: "1016",
      wind_speed: "14",
    },
    actions: { SCHEDULE: { needs: ["event", "offset", "days"], run: scheduleSunTask } },
  },
];
