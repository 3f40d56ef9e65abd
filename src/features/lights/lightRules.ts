import type { ObjectAction, StatusDictionary } from "@/records/types";

interface Capabilities {
  hasLevel: boolean;
  hasTemperature: boolean;
  hasColor: boolean;
  /** Lights call the command for their level by one of two names, and some list both. */
  levelAction: string;
}

export function capabilitiesOf(actions: readonly Pick<ObjectAction, "name">[] = []): Capabilities {
  const names = actions.map(({ name }) => name);
  return {
    hasLevel: names.includes("LEVEL"),
    hasTemperature: names.includes("TEMP"),
    hasColor: names.includes("COLOR"),
    levelAction: names.findLast((name) => name === "LEVEL" || name === "DIM") ?? "",
  };
}

/**
 * What a chosen level or colour leads to. It also switches most lamps on, but some stay dark: a lamp shows as lit only
 * once it says so.
 */
export const lightsUp = (chosen: StatusDictionary, isLit = true) => ({
  expected: chosen,
  destination: { ...chosen, status: isLit ? "on" : "off" },
});
