import type { FullscreenCall } from "@/capabilities/doorCalls";
import { lazy } from "./lazy";

/** What a door shows over the lock screen while it rings, by type name. */
export const fullscreenCalls: Record<string, FullscreenCall> = {
  KavelaVDP: lazy("DoorPhoneFullscreenCall", "black"),
  VDoorBell: lazy("DoorBellFullscreenCall", "black"),
};
