export { Motor_1_WidgetView, Motor_1_WidgetView_disconnected } from "./card/Motor_1_WidgetView";
export { ErrorScreen } from "./errors/ErrorScreen";
export { MotorMaintenance } from "./maintenance/MotorMaintenance";
export { onboardingStatuses } from "./onboardingStatuses";
