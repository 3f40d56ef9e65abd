import { Api } from "@/cloud/Api";
import { answerOf } from "@/cloud/aims/recordAims";
import type { AimAnswer } from "@/cloud/aims/types";
import { COMMAND_TIMEOUT } from "@/cloud/http";
import type { ActionArgument, RecordId, StatusDictionary } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { isGatewayThermostat, readModeSetpoints, readWeek } from "./readThermostat";
import { gatewayCalendar } from "./week/gatewayCalendar";
import { formatServerWeek } from "./week/timeSlots";

/** What a thermostat can be told by its command "SET". */
export type ThermostatAspect =
  "setpoint" | "calendar" | "mode" | "permit_join" | "temperature_offset" | "brightness";

export const aspectArguments = (aspect: ThermostatAspect, value: string | number): ActionArgument[] => [
  { name: "aspect", value: aspect },
  { name: "value", value: String(value) },
];

/**
 * Sends the thermostat itself its calendar. An empty one isn't sent, because it would wipe the old one; nor is any to a
 * thermostat without power, because the cloud would accept it, but never deliver it.
 */
export async function sendCalendar(device: RecordId, texts: StatusDictionary): Promise<AimAnswer> {
  const record = getObjectById(appState(), device);
  if (!record || (isGatewayThermostat(record) && record.connected === false)) return "refused";
  const slots = formatServerWeek(readWeek({ ...record, statusDictionary: texts }));
  const calendar = gatewayCalendar(slots, readModeSetpoints({ ...record, statusDictionary: texts }));
  if (!calendar) return "done";
  const fields = { mArgs: aspectArguments("calendar", calendar) };
  return answerOf(await Api.executeAction(device, "SET", fields, COMMAND_TIMEOUT));
}
