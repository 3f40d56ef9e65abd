import type { Details, DetailsProps } from "@/device/contract";
import { DeviceCardDetails } from "@/features/dashboard";
import { entriesOf } from "./kinds";
import { late, lazy } from "./lazy";

/** Details page by display type or class name. */
export const details: Record<string, Details> = {
  ...entriesOf(({ page }) => page && late<DetailsProps>(page)),
  kavela_thermostat: DeviceCardDetails,
  Thermostat: lazy("ThermostatDetailsView"),
};
