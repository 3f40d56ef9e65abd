export { MovingGateNotice } from "./motion/MovingGateNotice";
export { stopOpenOrders } from "./motion/stopOpenOrders";
export { isAutomaticName } from "./record/automaticName";
export { boardAddressOf } from "./record/boardAddress";
export { ANY_GATE_KIT, installedModel } from "./record/boardModel";
export { endInstallation } from "./record/createOnServer";
export { isSeenLearnt, reportLearnt, reportLearntBefore } from "./record/learntGates";
export {
  hasNeverLearnt,
  INSTALLING,
  isHalfInstalled,
  keepOnboardingStatus,
  lacksWifi,
  onboardingStatuses,
} from "./record/onboardingStatuses";
