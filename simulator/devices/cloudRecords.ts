import type { DeviceKind } from "./types";

/** Records that the cloud keeps for itself and the dashboard never shows. */
export const cloudRecords: DeviceKind[] = [
  { typeName: "Gateway", className: "Gateway", path: "gateway", statuses: { permit_join: "0" } },
  { typeName: "Associations", className: "Scenario", path: "scenario", virtual: true },
];
