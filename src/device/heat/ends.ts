/** The action that ends a heater's heat, and the status that the heater then reports. */
export interface HeatEnd {
  action: string;
  status: string;
}

/** By the status that the heater reports while it heats. */
export type HeatEnds = Readonly<Record<string, HeatEnd>>;

export const goesOff: HeatEnds = { on: { action: "OFF", status: "off" } };

const frostFree: HeatEnd = { action: "HORS-GEL", status: "frost-free" };

/** For heaters with a pilot wire, which never report "on". */
export const keepsFrostOut: HeatEnds = {
  comfort: frostFree,
  "comfort-1": frostFree,
  "comfort-2": frostFree,
  eco: frostFree,
};
