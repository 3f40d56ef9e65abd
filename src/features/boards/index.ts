export { onboardingStatuses } from "./board/onboardingStatuses";
