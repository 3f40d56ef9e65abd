import { ANY_GATE_KIT, installedModel } from "@/capabilities/boards";
import { type BoardSetting, type BoardSettings, genericBoardConfig } from "@/capabilities/boards/pages";
import { findEntry } from "@/config/findEntry";
import type { StatusDictionary } from "@/records/types";

const generic = genericBoardConfig.settings;

const changed = (setting: string, changes: Partial<BoardSetting>): BoardSettings => {
  const row = findEntry(generic, setting);
  return row ? { [setting]: { ...row, ...changes } } : {};
};

/** The three kits have another name for this setting than the generic table. */
const kit = { ...generic, ...changed("STOPS_TOLERANCE", { mqtt_name: "stops_tolerance" }) };

/** The settings of a gate's board by its model key: the kits share one table, and differ in a few rows. */
export const motorConfig: Readonly<Record<string, BoardSettings>> = {
  [ANY_GATE_KIT]: generic,
  "QVN-438101": kit,
  "QVN-438102": kit,
  "QVN-438103": { ...kit, ...changed("DECELERATION", { values: [60, 70, 80, 90] }) },
};

/** The kits whose gate has two leaves, each with its motor. */
export const hasTwoLeaves = (model: string) => model === "QVN-438101" || model === "QVN-438103";
/** Jacks are cylinders that push the leaves open and pull them shut. */
export const hasJacks = (model: string) => model === "QVN-438101";
export const isSliding = (model: string) => model === "QVN-438102";

/** The model key of a gate's board, from whatever knows it: the record, or the board itself. */
export function boardModelOf(statuses: StatusDictionary = {}, toldByBoard = ""): string {
  const names = [installedModel(statuses), statuses.board_model, statuses.deviceName, toldByBoard];
  const keys = names.map((name) => String(name ?? "").toUpperCase());
  return keys.find((key) => key !== ANY_GATE_KIT && Object.hasOwn(motorConfig, key)) ?? ANY_GATE_KIT;
}
