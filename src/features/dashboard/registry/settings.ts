import type { ComponentType } from "react";
import type { RecordId } from "@/cloud/types";
import type { Details } from "./types";

export interface SettingsProps {
  itemId?: RecordId;
  unconnectedBleDevice?: true;
  bluetoothMac?: string;
}

/** Settings page or navigator by type name. Any other type gets the default page with the device's name. */
export const objectSettings: Record<string, ComponentType<SettingsProps>> = {};

/** What a family's list opens as settings, by type name. Any other type gets a placeholder. */
export const familySettings: Record<string, Details> = {};
