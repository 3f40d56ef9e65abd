import type { DeviceKind } from "@/device/kind";
import { Motor_1_WidgetView, Motor_1_WidgetView_disconnected } from "./card/Motor_1_WidgetView";
import { MotorMaintenance } from "./maintenance/MotorMaintenance";

export const gateMotor = {
  types: ["Borvane"],
  card: Motor_1_WidgetView,
  disconnectedLayer: Motor_1_WidgetView_disconnected,
  settings: "SettingsMotorStack",
  maintenanceCard: MotorMaintenance,
} as const satisfies DeviceKind;

/** A gate that was installed without Wi-Fi. Its card leads back into the wizard. */
export const gateMotorToConnect = {
  types: ["BorvaneToConnect"],
  card: Motor_1_WidgetView,
  // This layer is empty, because the user connects the gate from its card.
  disconnectedLayer: Motor_1_WidgetView_disconnected,
  settings: "GateToConnectSettings",
} as const satisfies DeviceKind;
