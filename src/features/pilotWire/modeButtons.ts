import { mappedActions } from "@/features/scheduling";

interface ModeButton {
  /** Empty where the grid has no button. */
  action: string;
  /** The status of a module in this mode. */
  status: string;
  icon: string;
}

/** The grid of modes, row by row. */
export const buttonsList: readonly ModeButton[] = [
  { action: "OFF", status: "off", icon: "KavelaWirePilotPower" },
  { action: "COMFORT", status: "comfort", icon: "KavelaWirePilotComfort" },
  { action: "COMFORT -1", status: "comfort-1", icon: "KavelaWirePilotComfort-1" },
  { action: "COMFORT -2", status: "comfort-2", icon: "KavelaWirePilotComfort-2" },
  { action: "", status: "empty", icon: "empty" },
  { action: "ECO", status: "eco", icon: "KavelaWirePilotEco" },
  { action: "HORS-GEL", status: "frost-free", icon: "KavelaWirePilotFrostFree" },
];

/** What to show until the module reports. Where two modes share an action, the thermostats' name of it comes last. */
export const expectedStatus = (action: string) =>
  Object.keys(mappedActions).findLast((mode) => mappedActions[mode] === action);
