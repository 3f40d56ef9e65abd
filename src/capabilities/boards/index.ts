export { MovingGateNotice } from "./motion/MovingGateNotice";
export { stopOpenOrders } from "./motion/stopOpenOrders";
export { boardAddressOf } from "./record/boardAddress";
export { ANY_GATE_KIT, installedModel } from "./record/boardModel";
export { reportLearnt, reportLearntBefore } from "./record/learntGates";
export { hasNeverLearnt, keepOnboardingStatus, onboardingStatuses } from "./record/onboardingStatuses";
