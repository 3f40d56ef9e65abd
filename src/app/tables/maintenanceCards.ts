import type { MaintenanceCard } from "@/device/contract";
import { MotorMaintenance } from "@/features/gateMotor";

/** Maintenance card by type name. */
export const maintenanceCards: Record<string, MaintenanceCard> = {
  Borvane: MotorMaintenance,
};
