import type { DeviceKind } from "@/device/kind";
import { TypeWeather } from "./TypeWeather";

export const weather = {
  types: ["WeatherSupport"],
  card: TypeWeather,
  page: "TypeWeatherSupportDetails",
} as const satisfies DeviceKind;
