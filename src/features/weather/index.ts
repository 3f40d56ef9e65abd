export { TypeWeather } from "./TypeWeather";
