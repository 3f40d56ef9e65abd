import type { ProductRoute, RoutedPage } from "@/device/contract";
import { NotificationsScreen } from "@/features/alerts";
import { DeviceCardScreen } from "@/features/dashboard";
import { ErrorScreen } from "@/features/gateMotor";
import { ProductDelayScreen, ProductScheduleScreen } from "@/features/scheduling";
import { lazy } from "./lazy";

/**
 * Pages that the routes "ProductDetails" and "ProductLevel3" open in place of a device's details, by application or
 * type name.
 */
export const detailsPages: Record<string, RoutedPage> = { BorvaneError: ErrorScreen };
export const level3Pages: Record<string, RoutedPage> = { BorvaneError: ErrorScreen };

const ProductProgramScreen = lazy(
  async () => (await import("@/features/heating/programme/ProductProgramScreen")).ProductProgramScreen,
);
const ProductProgramDayScreen = lazy(
  async () => (await import("@/features/heating/dayEditor/ProductProgramDayScreen")).ProductProgramDayScreen,
);

/** What devices open beside their details, by route. */
export const productRoutes: Record<string, ProductRoute> = {
  ProductSchedule: { component: ProductScheduleScreen },
  ProductDelay: { component: ProductDelayScreen },
  ProductProgram: { component: ProductProgramScreen },
  ProductProgramDay: { component: ProductProgramDayScreen },
  ThermostatComponentUpdateInAll: { component: DeviceCardScreen },
  ThermostatComponentUpdateInProductStack: { component: DeviceCardScreen },
  ThermostatSchedule: { component: DeviceCardScreen },
  Notifications: { component: NotificationsScreen, initialParams: { header: "back" } },
  VdpArchiveHome: { component: DeviceCardScreen },
  VdpSettings: { component: DeviceCardScreen },
  VdpArchivePlayer: { component: DeviceCardScreen },
};
