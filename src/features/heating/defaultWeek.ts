import { copyWeek, type HeatingWeek } from "@/capabilities/scheduling";
import { findEntry } from "@/config/findEntry";
import { heaterFamilyPrograms } from "@/config/products";
import type { StoredObject } from "@/records/types";

const ALWAYS_OFF: HeatingWeek = Array.from({ length: 7 }, () => [
  { start: "00:00", end: "23:59", mode: "off" },
]);

/** The programme of a device that has none yet. A group gets the one for its members' type. */
export function defaultWeek({ uniType, typeName }: Pick<StoredObject, "uniType" | "typeName">) {
  return copyWeek(findEntry(heaterFamilyPrograms, uniType ?? typeName)?.defaultSchedule ?? ALWAYS_OFF);
}
