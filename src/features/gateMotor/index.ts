export { ErrorScreen } from "./errors/ErrorScreen";
export { onboardingStatuses } from "./onboardingStatuses";
export { Motor_1_WidgetView, Motor_1_WidgetView_disconnected } from "./widget/Motor_1_WidgetView";
