import { findStatusImage, pictureOf } from "@/config/iconSets";
import type { AnyId } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectById, getObjectRuntimeDatas } from "@/store/selectors";

/** The pictures of a record's active statuses. `status`, if given, replaces the value of each. */
function getStatusesIcons(itemId: AnyId, status?: unknown, type?: string): string[] {
  const state = appState();
  const record = getObjectById(state, itemId);
  if (!record?.statusImages) return [];
  const shownType = type ?? getObjectRuntimeDatas(state, itemId)?.disguiseType ?? record.typeName;

  return record.statusImages.flatMap((image) => {
    const current = record.statusDictionary[image.status];
    if (current === undefined) return [];
    return findStatusImage(shownType, image, status ?? current) ?? [];
  });
}

function get2ChLightStatusIcon(value: unknown): (string | undefined)[] {
  return [pictureOf("light", value)];
}

export const Assets = { getStatusesIcons, get2ChLightStatusIcon };
