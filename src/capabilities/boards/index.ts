export { ANY_GATE_KIT, installedModel } from "./board/boardModel";
export { reportLearnt, reportLearntBefore } from "./board/learntGates";
export { keepOnboardingStatus, onboardingStatuses } from "./board/onboardingStatuses";
export { hasOpenOrders } from "./motion/openOrders";
export { boardAddressOf } from "./wizard/boardAddress";
