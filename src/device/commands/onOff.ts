import type { StatusDictionary } from "@/records/types";

export interface Switching {
  action: "ON" | "OFF";
  /** The status that the device will have. */
  status: "on" | "off";
}

/** What a press on a device's button asks for. Whatever isn't "on" counts as off. */
export function switchOver(status: StatusDictionary[string]): Switching {
  return status === "on" ? { action: "OFF", status: "off" } : { action: "ON", status: "on" };
}
