import { deviceTables } from "@/device/deviceTables";
import type { StoredObject } from "@/records/types";

/** The type whose details page a device gets. */
export function detailsType(
  record: StoredObject | undefined,
  disguiseType: string | undefined,
  getObjectMapped: (typeName: string) => string,
): string | undefined {
  if (!record?.typeName) return disguiseType;
  if (record.typeName === "composite" && record.uniType) return getObjectMapped(record.uniType);
  if (record.typeName === "application") {
    // Some applications bear a name that says nothing about their kind; their id does.
    const { appName } = record;
    const isKnown = appName && Object.hasOwn(deviceTables.details, appName);
    return isKnown ? appName : String(record.statusDictionary.__app_id ?? appName ?? "");
  }
  return disguiseType || getObjectMapped(record.typeName);
}
