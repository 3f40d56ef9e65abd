import type { MaintenanceCard, Widget } from "./contract";
import type { HeatEnds } from "./heat/ends";
import type { TaskPlan } from "./tasks/plan";

/** Names of pages that are loaded when they are first opened: see `rare.ts` of the app's tables. */
interface LatePages {
  details: string;
  settings: string;
  calls: string;
}

/**
 * A kind of device, as the `kind.ts` of its folder declares it. The app's tables list it, and what the frames around
 * devices read follows from it.
 */
export interface DeviceKind<Pages extends LatePages = LatePages> {
  /** Type names of its records. An application goes by its own name. */
  types: readonly string[];
  card?: Widget;
  /** Covers the card of a device that is out of reach, in place of the layer that all others have. */
  disconnectedLayer?: Widget;
  /** The page of its details; without one the card stands there alone. */
  page?: Pages["details"];
  /** The cloud's word that it is out of reach doesn't veil its page. */
  isUsableOffline?: true;
  /** Its settings; without them there is the device's name. */
  settings?: Pages["settings"];
  tasks?: TaskPlan;
  /** What ends its heat when whatever drove it is deleted. All that can heat says so. */
  heatEnds?: HeatEnds;
  /** Above the dashboard, while something is wrong with one. */
  maintenanceCard?: MaintenanceCard;
  /** Shown over the lock screen while somebody rings. */
  fullscreenCall?: Pages["calls"];
}
