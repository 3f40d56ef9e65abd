import { Api } from "@/cloud/Api";
import { pursueAim } from "@/cloud/aims/pursueAim";
import { answerOf, parameterKind, statusKind, writeParameters } from "@/cloud/aims/recordAims";
import type { AimAnswer, AimKind } from "@/cloud/aims/types";
import { COMMAND_TIMEOUT } from "@/cloud/http";
import { showMeanwhile } from "@/device/showMeanwhile";
import type { ActionArgument, RecordId, StatusDictionary, StoredObject } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { HOLIDAYS, type HolidayPeriod, isGatewayThermostat, readWeek, SCHEDULES } from "./readThermostat";
import { type Day, lengthOf } from "./week/dayRanges";
import { gatewayCalendar } from "./week/gatewayCalendar";
import { MODE_SETPOINTS, readModeSetpoints } from "./week/modeSetpoints";
import { formatServerWeek, TIME_SLOTS, timeSlotsParameter } from "./week/timeSlots";

/** What a thermostat can be told by its command "SET". */
export type ThermostatAspect =
  "setpoint" | "calendar" | "mode" | "permit_join" | "temperature_offset" | "brightness";

export const aspectArguments = (aspect: ThermostatAspect, value: string | number): ActionArgument[] => [
  { name: "aspect", value: aspect },
  { name: "value", value: String(value) },
];

/** Tells the thermostat itself when to heat how much. One without any slot would only wipe its week. */
async function sendCalendar(device: RecordId, texts: StatusDictionary): Promise<AimAnswer> {
  const record = getObjectById(appState(), device);
  if (!record) return "refused";
  const slots = formatServerWeek(readWeek({ ...record, statusDictionary: texts }));
  const calendar = gatewayCalendar(slots, readModeSetpoints(texts));
  if (!calendar) return "done";
  const fields = { mArgs: aspectArguments("calendar", calendar) };
  return answerOf(await Api.executeAction(device, "SET", fields, COMMAND_TIMEOUT));
}

const programmeTexts = statusKind("thermostatProgramme", [SCHEDULES, MODE_SETPOINTS]);

/** A week and its setpoints, which the thermostat has as a calendar that nobody can read back. */
const programme: AimKind<StatusDictionary> = {
  ...programmeTexts,
  isHidden: true,
  /** The thermostat first: what it refuses is never stored. */
  async write(aim, held) {
    const answer = await sendCalendar(aim.device, { ...held, ...aim.wanted });
    if (answer !== "done") return answer;
    // By now the thermostat heats by it, whatever the cloud says.
    if ((await programmeTexts.write(aim, held)) !== "done") return "unanswered";
    // Another phone may have told it something else meanwhile: it is told what is stored, until that stays the same.
    for (let told = ""; ; ) {
      const texts = await programmeTexts.read(aim);
      const stored = JSON.stringify(texts);
      if (stored === told) return "done";
      if (!texts || (await sendCalendar(aim.device, texts)) !== "done") return "unanswered";
      told = stored;
    }
  },
};

const applicationWeek: ReturnType<typeof parameterKind> = {
  ...parameterKind(TIME_SLOTS),
  write: ({ device, wanted }) => writeParameters(device, [{ name: TIME_SLOTS, value: wanted[TIME_SLOTS] }]),
};
const holidays = statusKind("thermostatHolidays", [HOLIDAYS]);

/** What is saved here until the cloud holds it. */
export const thermostatAims = [programme, applicationWeek, holidays];

/** `dayIndex`: 0 is Monday. */
export async function saveDay(id: RecordId, dayIndex: number, day: Day): Promise<boolean> {
  const record = getObjectById(appState(), id);
  if (!record) return false;
  const ranges = day.filter((range) => lengthOf(range) > 0);
  const change = (held: Partial<StoredObject>) => {
    const week = readWeek({ ...record, ...held }).map((stored, at) => (at === dayIndex ? ranges : stored));
    return timeSlotsParameter(formatServerWeek(week));
  };
  const saving = isGatewayThermostat(record)
    ? pursueAim(programme, id, (held) => ({
        [SCHEDULES]: JSON.stringify([change({ statusDictionary: held })]),
      }))
    : pursueAim(applicationWeek, id, (parameters) => ({ [TIME_SLOTS]: change({ parameters }).value }));
  return showMeanwhile(id, `savedDay ${dayIndex}`, ranges, saving);
}

export function saveModeSetpoint(id: RecordId, mode: string, value: number | string): Promise<boolean> {
  const saving = pursueAim(programme, id, (held) => ({
    [MODE_SETPOINTS]: JSON.stringify({ ...readModeSetpoints(held), [mode]: value }),
  }));
  return showMeanwhile(id, `setpoint_${mode}`, value, saving);
}

/** The thermostat itself isn't told. */
export const saveHolidays = (id: RecordId, { startDate, endDate }: Required<HolidayPeriod>) =>
  pursueAim(holidays, id, () => ({ [HOLIDAYS]: JSON.stringify({ startDate, endDate }) }));
