import { appState } from "@/store/appStore";
import { getObjectsByTypeName } from "@/store/selectors";
import { deviceTables } from "../deviceTables";

/** Whether the home has a device that would go on heating until somebody switches it off. */
export const hasHeaters = () =>
  getObjectsByTypeName(appState(), Object.keys(deviceTables.heatEnds).join(",")).length > 0;
