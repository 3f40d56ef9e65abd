export { ANY_GATE_KIT, installedModel } from "./board/boardModel";
export { keepOnboardingStatus, onboardingStatuses } from "./board/onboardingStatuses";
