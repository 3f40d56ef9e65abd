import type { StatusDictionary } from "@/records/types";

/** Stands for any gate kit, where nothing tells which one it is. */
export const ANY_GATE_KIT = "QVN-4381XX";

/** The model key that the installation stored on a board's record. */
export function installedModel({ __user_base_infos }: StatusDictionary): string | undefined {
  try {
    return JSON.parse(String(__user_base_infos ?? "{}"))?.board_model;
  } catch {
    return undefined;
  }
}
