import { appState } from "@/store/appStore";
import { getObjectsByTypeName } from "@/store/selectors";
import { deviceTables } from "../deviceTables";

/** Whether the home has anything that would heat on if nobody switched it off. */
export const hasHeaters = () =>
  getObjectsByTypeName(appState(), Object.keys(deviceTables.heatEnds).join(",")).length > 0;
