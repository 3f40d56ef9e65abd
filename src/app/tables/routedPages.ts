import type { RoutedPage } from "@/device/contract";
import type { DeviceTables } from "@/device/deviceTables";
import { lazy } from "./lazy";

/**
 * Pages that the routes "ProductDetails" and "ProductLevel3" open in place of a device's details, by application or
 * type name.
 */
export const detailsPages: Record<string, RoutedPage> = { BorvaneError: lazy("ErrorScreen") };
export const level3Pages: Record<string, RoutedPage> = {
  BorvaneError: lazy("ErrorScreen"),
  QrIdentities: lazy("QrDetailsContacts"),
  QrMessages: lazy("QrDetailsMessages"),
};

/** A swipe over the bars of a day must not close its page. */
const keptInPlace = { gestureEnabled: false };

/** The pages that devices open beside their details, by route. */
export const productRoutes: DeviceTables["productRoutes"] = {
  ProductSchedule: { component: lazy("ProductScheduleScreen") },
  ProductDelay: { component: lazy("ProductDelayScreen") },
  ProductProgram: { component: lazy("ProductProgramScreen"), options: keptInPlace },
  ProductProgramDay: { component: lazy("ProductProgramDayScreen"), options: keptInPlace },
  ThermostatComponentUpdateInAll: { component: lazy("ThermostatUpdateScreen") },
  ThermostatComponentUpdateInProductStack: { component: lazy("ThermostatUpdateScreen") },
  ThermostatSchedule: { component: lazy("ThermostatSchedule"), options: keptInPlace },
  Notifications: { component: lazy("NotificationsScreen"), initialParams: { header: "back" } },
  VdpArchiveHome: { component: lazy("VdpArchiveHomeScreen") },
  VdpSettings: { component: lazy("DoorKeeperSettingsScreen") },
  VdpArchivePlayer: { component: lazy("VdpArchivePlayerScreen") },
};
