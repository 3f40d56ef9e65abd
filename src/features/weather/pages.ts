export { TypeWeatherSupportDetails } from "./TypeWeatherSupportDetails";
