export { ErrorScreen } from "./errors/ErrorScreen";
