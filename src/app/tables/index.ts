/*
 * Gathers the tables of this folder and passes them on in two calls, one for devices and one for
 * alerts. Importing it builds the tables, but the code that looks devices and alerts up gets them
 * only once `fillTables` has run.
 */
import { fillDeviceTables } from "@/device/deviceTables";
import { fillPushKinds } from "@/features/alerts";
import { cards } from "./cards";
import { details } from "./details";
import { entriesOf } from "./kinds";
import { pushKinds } from "./pushKinds";
import { detailsPages, level3Pages, productRoutes } from "./routedPages";
import { familySettings, settings } from "./settings";

/** Tells the lower floors which kinds of devices and alerts there are. */
export function fillTables() {
  fillDeviceTables({
    cards,
    details,
    settings,
    familySettings,
    detailsPages,
    level3Pages,
    maintenanceCards: entriesOf(({ maintenanceCard }) => maintenanceCard),
    taskPlans: entriesOf(({ tasks }) => tasks),
    heatEnds: entriesOf(({ heatEnds }) => heatEnds),
    productRoutes,
  });
  fillPushKinds(pushKinds);
}
