export { bleSearchAnimation } from "./bleSearchAnimation";
export { creationInProgressAnimation } from "./creationInProgressAnimation";
export { gateLeafAnimations } from "./gateLeafAnimations";
export { notificationHintAnimation } from "./notificationHintAnimation";
export {
  connectingAnimation,
  flashingCircleAnimation,
  houseLoaderAnimation,
  validationAnimation,
  wifiAnimation,
} from "./waiting";
