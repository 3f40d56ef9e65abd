import type { RouteName } from "@/shell/navigation/routes";
import type { Details, MaintenanceCard, ProductRoute, RoutedPage, Settings, Widget } from "./contract";
import type { HeatEnds } from "./heat/ends";
import type { TaskPlan } from "./tasks/plan";

/** What each kind of device brings along, by type name. */
export interface DeviceTables {
  cards: Record<string, Widget>;
  details: Record<string, Details>;
  settings: Record<string, Settings>;
  familySettings: Record<string, Details>;
  /** In place of a device's details, at the route "ProductDetails". */
  detailsPages: Record<string, RoutedPage>;
  /** The same at the route "ProductLevel3". */
  level3Pages: Record<string, RoutedPage>;
  maintenanceCards: Record<string, MaintenanceCard>;
  taskPlans: Record<string, TaskPlan>;
  /** How a device that heats is told to stop. */
  heatEnds: Record<string, HeatEnds>;
  /** By route, not by type. */
  productRoutes: Partial<Record<RouteName, ProductRoute>>;
}

/** Filled at start from `src/app/tables`, because shared cards and pages import no kind of device. */
export const deviceTables: DeviceTables = {
  cards: {},
  details: {},
  settings: {},
  familySettings: {},
  detailsPages: {},
  level3Pages: {},
  maintenanceCards: {},
  taskPlans: {},
  heatEnds: {},
  productRoutes: {},
};

export const fillDeviceTables = (tables: DeviceTables) => Object.assign(deviceTables, tables);
