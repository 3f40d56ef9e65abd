export { onboardingStatuses } from "@/features/boards";
