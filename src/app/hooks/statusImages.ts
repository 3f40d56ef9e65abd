import type { AnyId } from "@/cloud/types";
import { AppConfig } from "@/config/AppConfig";
import { getObjectById, getObjectRuntimeDatas } from "@/store/selectors";
import { store } from "@/store/store";

function imageOf(setName: string, value: unknown): string | undefined {
  const { iconSets } = AppConfig;
  const set = Object.hasOwn(iconSets, setName) ? iconSets[setName] : undefined;
  const key = String(value);
  return set && Object.hasOwn(set, key) ? set[key] : undefined;
}

/** The pictures of a record's active statuses. A set made for the type is preferred to the one the record names. */
function getStatusesIcons(itemId: AnyId, status?: unknown, type?: string): string[] {
  const state = store.getState();
  const record = getObjectById(state, itemId);
  if (!record?.statusImages) return [];
  const shownType = type ?? getObjectRuntimeDatas(state, itemId)?.disguiseType ?? record.typeName;

  return record.statusImages.flatMap(({ status: name, iconSet }) => {
    const current = record.statusDictionary[name];
    if (current === undefined) return [];
    const typeSet = `${shownType}_${name}`;
    const setName = Object.hasOwn(AppConfig.iconSets, typeSet) ? typeSet : iconSet;
    return imageOf(setName, status ?? current) ?? [];
  });
}

function get2ChLightStatusIcon(value: unknown): (string | undefined)[] {
  return [imageOf("light", value)];
}

export const Assets = { getStatusesIcons, get2ChLightStatusIcon };
