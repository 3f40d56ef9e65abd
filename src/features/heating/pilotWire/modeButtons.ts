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

/** The status that the module reports after this action. */
export const expectedStatus = (action: string) =>
  buttonsList.find((button) => button.action === action)?.status;
