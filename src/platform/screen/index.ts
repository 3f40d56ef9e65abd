export { PhoneScreen } from "./PhoneScreen";
export { StatusIcons } from "./StatusIcons";
export { useIsTyping, useRoom } from "./useRoom";
