import type { MaintenanceCard, Widget } from "./contract";
import type { HeatEnds } from "./heat/ends";
import type { TaskPlan } from "./tasks/plan";

/** Names of pages that are loaded only after the app's start: see `rare.ts` of the app's tables. */
interface LatePages {
  details: string;
  settings: string;
  calls: string;
}

/**
 * A kind of device, as the `kind.ts` of its folder declares it. `src/app/tables` lists all kinds, and fills
 * `deviceTables` from them.
 */
export interface DeviceKind<Pages extends LatePages = LatePages> {
  /** Type names of its records; for an application, its own name. */
  types: readonly string[];
  card?: Widget;
  /** Covers the card of a device that is out of reach, in place of the layer that all others have. */
  disconnectedLayer?: Widget;
  /** The page of its details. Without one, the details show only a placeholder. */
  page?: Pages["details"];
  /** Its page isn't veiled when the cloud says that the device is out of reach. */
  isUsableOffline?: true;
  /** The page of its settings. Without one, only the device's name is shown there. */
  settings?: Pages["settings"];
  tasks?: TaskPlan;
  /** What ends its heat when its driver is deleted. Every kind that can heat has to declare this. */
  heatEnds?: HeatEnds;
  /** Shown above the dashboard while something is wrong with such a device. */
  maintenanceCard?: MaintenanceCard;
  /** Shown over the lock screen while somebody rings. */
  fullscreenCall?: Pages["calls"];
}
