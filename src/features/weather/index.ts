export { TypeWeather } from "./TypeWeather";
export { TypeWeatherSupportDetails } from "./TypeWeatherSupportDetails";
