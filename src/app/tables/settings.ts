import type { Details, Settings } from "@/device/contract";

/** Settings page or navigator by type name. Any other type gets the default page with the device's name. */
export const settings: Record<string, Settings> = {};

/** What a family's list opens as settings, by type name. Any other type gets a placeholder. */
export const familySettings: Record<string, Details> = {};
