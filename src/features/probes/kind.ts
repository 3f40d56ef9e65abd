import type { DeviceKind } from "@/device/kind";
import { TypeKavelaProbe } from "./TypeKavelaProbe";

export const probe = {
  types: ["KavelaProbe", "EzspProbe"],
  card: TypeKavelaProbe,
  page: "TypeKavelaProbeDetails",
} as const satisfies DeviceKind;
