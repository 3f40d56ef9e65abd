import { findEntry } from "@/config/findEntry";
import { genericBoardConfig } from "./genericBoardConfig";
import { orbelleBoardConfig } from "./orbelleBoardConfig";
import { thermostatGatewayBoardConfig } from "./thermostatGatewayBoardConfig";
import type { BoardConfig } from "./types";

/** By board model key: the part of a board's advertised name that tells its model. */
export const devicesConfig: Readonly<Record<string, BoardConfig>> = {
  GATE: genericBoardConfig,
  "QVN-4381XX": genericBoardConfig,
  "QVN-438101": genericBoardConfig,
  "QVN-438102": genericBoardConfig,
  "QVN-438103": genericBoardConfig,
  "QVN-482350": orbelleBoardConfig,
  "SVO-482342": thermostatGatewayBoardConfig,
};

/** The settings of all boards together. Each board has only some of them. */
export type SettingName =
  | keyof typeof genericBoardConfig.settings
  | keyof typeof orbelleBoardConfig.settings
  | keyof typeof thermostatGatewayBoardConfig.settings;

/** Returns the code of a setting's characteristic, or `undefined` if the board's model has no such setting. */
export function characteristicCode(modelKey: string, setting: string): string | undefined {
  const settings = findEntry(devicesConfig, modelKey)?.settings;
  return settings && findEntry(settings, setting)?.UUID;
}
