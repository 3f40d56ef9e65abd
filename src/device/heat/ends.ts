/** What a heater is told to end its heat, and what it reports then. */
export interface HeatEnd {
  action: string;
  status: string;
}

/** By what the heater reports while it heats. */
export type HeatEnds = Readonly<Record<string, HeatEnd>>;

export const goesOff: HeatEnds = { on: { action: "OFF", status: "off" } };

const frostFree: HeatEnd = { action: "HORS-GEL", status: "frost-free" };

/** With a pilot wire: it never says "on". */
export const keepsFrostOut: HeatEnds = {
  comfort: frostFree,
  "comfort-1": frostFree,
  "comfort-2": frostFree,
  eco: frostFree,
};
