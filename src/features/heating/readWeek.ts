import {
  convertThermostatToSchedule,
  convertToSchedule,
  getHeatingTasks,
  type HeatingTasks,
  type HeatingWeek,
  type ProgEntry,
} from "@/capabilities/scheduling";
import { parametersArrayToObject } from "@/records/parametersArrayToObject";
import type { RecordId, StoredObject } from "@/records/types";
import { defaultWeek } from "./defaultWeek";

type Heating = Pick<StoredObject, "typeName" | "uniType" | "parameters">;

/** A thermostat application keeps its programme itself; it may be written as JSON. */
function readProg({ parameters }: Heating): ProgEntry[] {
  const { prog } = parametersArrayToObject(parameters);
  try {
    const entries = typeof prog === "string" ? JSON.parse(prog) : prog;
    return Array.isArray(entries) ? entries : [];
  } catch {
    return [];
  }
}

/** The week that a record's programme makes, as the store knows it. */
export function readWeek(
  itemId: RecordId,
  record: Heating | undefined,
  { descriptions }: HeatingTasks = getHeatingTasks(itemId),
): HeatingWeek {
  if (record?.typeName === "application") return convertThermostatToSchedule(itemId, readProg(record));
  return descriptions.length ? convertToSchedule(itemId, descriptions) : defaultWeek(record ?? {});
}
