import type { ComponentType } from "react";
import type { RecordId } from "@/cloud/types";
import { MotorMaintenance } from "./MotorMaintenance";

/** Maintenance card by type name. */
export const maintenanceCards: Record<string, ComponentType<{ itemId: RecordId }>> = {
  Borvane: MotorMaintenance,
};
