export { Motor_1_WidgetView, Motor_1_WidgetView_disconnected } from "./card/Motor_1_WidgetView";
export { MotorMaintenance } from "./maintenance/MotorMaintenance";
