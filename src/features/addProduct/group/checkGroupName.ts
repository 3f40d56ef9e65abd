import type { TFunction } from "i18next";
import { lengthOfName } from "@/device/creation/lengthOfName";

const SHORTEST_NAME = 4;

/** Returns why a group can't have this name, or `undefined` if it can. */
export function checkGroupName(
  name: string,
  takenNames: Readonly<Record<string, unknown>>,
  t: TFunction,
): string | undefined {
  if (lengthOfName(name) === 0) return t("addProduct:GROUP_NAME_EMPTY");
  if (name.length < SHORTEST_NAME) return t("addProduct:GROUP_NAME_TOO_SHORT", { min: SHORTEST_NAME });
  if (takenNames[name] !== undefined) return t("addProduct:OBJECT_HAS_SAME_NAME", { name });
  return undefined;
}
