export { PhoneScreen } from "./PhoneScreen";
export { StatusIcons } from "./StatusIcons";
export { useRoom } from "./useRoom";
