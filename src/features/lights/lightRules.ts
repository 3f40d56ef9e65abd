import type { ObjectAction } from "@/records/types";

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
