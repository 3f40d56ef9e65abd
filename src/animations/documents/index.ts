export { bleSearchAnimation } from "./bleSearchAnimation";
export { creationInProgressAnimation } from "./creationInProgressAnimation";
export { gateLeafAnimations } from "./gateLeafAnimations";
export { notificationHintAnimation } from "./notificationHintAnimation";
export {
  connectingAnimation,
  houseLoaderAnimation,
  validationAnimation,
  wifiAnimation,
} from "./waiting";
