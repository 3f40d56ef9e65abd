import { kavelaFamilyTypes, type ProductFamily } from "@/config/products";
import type { RecordId } from "@/records/types";
import { getObjectById, getObjectsByTypeName } from "@/store/selectors";
import type { RootState } from "@/store/state";

/** The families that have a list of their own. */
export type ListedFamily = Exclude<ProductFamily, "PROBE">;

/** The devices of a family. The heaters include the regulations. */
export function getFamilyIds(state: RootState, family: ListedFamily): RecordId[] {
  const ids = getObjectsByTypeName(state, kavelaFamilyTypes[family].join(","));
  if (family !== "HEATER") return ids;
  const thermostats = getObjectsByTypeName(state, "application").filter(
    (id) => getObjectById(state, id)?.statusDictionary.__app_id === "kavela_thermostat",
  );
  return [...ids, ...thermostats];
}
