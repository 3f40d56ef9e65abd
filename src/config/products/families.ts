/** Product chosen for a new group to the type of the records that may join it. */
export const kavelaGroupTypes: Readonly<Record<string, string>> = {
  "ZORV-O": "KavelaHeater",
  "ZORV-P": "KavelaWirePilot",
  "ZORV-B": "KavelaBoiler",
  "VASK-I": "KavelaPlugIn",
  "VASK-O": "KavelaPlugOut",
  "LUMEA-LED": "KavelaLight",
  "LUMEA-2": "Kavela2ChLight",
  OSTREN: "KavelaModuleShutter",
  SENTRIX: "KavelaModuleGate",
  "PROBE-TEMP": "KavelaProbe",
  "EZSP-WIREPILOT": "EzspWirePilot",
};

export const notInGroupProducts: readonly string[] = ["DOORKEEPER", "PROBE-TEMP"];

export const kavelaFamilyTypes = {
  HEATER: ["KavelaBoiler", "KavelaHeater", "KavelaWirePilot"],
  LIGHT: ["KavelaLight", "Kavela2ChLight", "LightEzsp"],
  SHUTTER: ["KavelaModuleShutter"],
  GATE: ["KavelaModuleGate"],
  PLUG: ["KavelaPlugOut", "KavelaPlugIn", "SwitchEzsp"],
  PROBE: ["KavelaProbe"],
} as const satisfies Record<string, readonly string[]>;

export type ProductFamily = keyof typeof kavelaFamilyTypes;

/** Record type to the types that it may be shown as. */
export const disguiseEnabled: Readonly<Record<string, readonly string[]>> = {
  KavelaPlugIn: ["KavelaHeater", "KavelaLight"],
};
