import {
  convertThermostatToSchedule,
  convertToSchedule,
  type HeatingTasks,
  type HeatingWeek,
  readProg,
} from "@/capabilities/scheduling";
import type { RecordId, StoredObject } from "@/records/types";
import { defaultWeek } from "./defaultWeek";

type Heating = Pick<StoredObject, "typeName" | "uniType" | "parameters">;

/** Returns the week of a record's programme, as the store knows it. */
export function readWeek(
  itemId: RecordId,
  record: Heating | undefined,
  { descriptions }: HeatingTasks,
): HeatingWeek {
  if (record?.typeName === "application") return convertThermostatToSchedule(itemId, readProg(record));
  return descriptions.length ? convertToSchedule(itemId, descriptions) : defaultWeek(record ?? {});
}
