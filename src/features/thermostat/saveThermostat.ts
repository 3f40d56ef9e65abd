import { inTurn } from "@/capabilities/scheduling";
import { addStatus, getObject, updateParametersOnServer } from "@/cloud/builders";
import { changeSetup } from "@/cloud/commands/changeSetup";
import { commandDevice } from "@/cloud/commands/commandDevice";
import { COMMAND_TIMEOUT } from "@/cloud/http";
import { readRecords } from "@/cloud/loading/readRecords";
import { succeeded } from "@/cloud/results";
import { watchSignOut } from "@/cloud/session/signOuts";
import type { ActionArgument, RecordId, StoredObject } from "@/records/types";
import { tellDeviceFailure } from "@/shell/tellFailure";
import { appStore } from "@/store/appStore";
import { showDayMeanwhile, showSetpointMeanwhile } from "./beingSaved";
import { HOLIDAYS, type HolidayPeriod, isGatewayThermostat, readWeek, SCHEDULES } from "./readThermostat";
import { type Day, lengthOf } from "./week/dayRanges";
import { gatewayCalendar } from "./week/gatewayCalendar";
import { MODE_SETPOINTS, type ModeSetpoints, readModeSetpoints } from "./week/modeSetpoints";
import { formatServerWeek, TIME_SLOTS, timeSlotsParameter, type WeekSchedule } from "./week/timeSlots";

/** What a thermostat can be told by its command "SET". */
export type ThermostatAspect =
  "setpoint" | "calendar" | "mode" | "permit_join" | "temperature_offset" | "brightness";

export const aspectArguments = (aspect: ThermostatAspect, value: string | number): ActionArgument[] => [
  { name: "aspect", value: aspect },
  { name: "value", value: String(value) },
];

interface Programme {
  week: WeekSchedule;
  setpoints: ModeSetpoints;
}

/** Tells the thermostat itself when to heat how much. One without any slot would only wipe its week. */
async function sendCalendar(id: RecordId, { week, setpoints }: Programme): Promise<boolean> {
  const calendar = gatewayCalendar(formatServerWeek(week), setpoints);
  if (!calendar) return true;
  const fields = { mArgs: aspectArguments("calendar", calendar) };
  return commandDevice({ id, action: "SET", fields, about: "calendar" });
}

/** Whether the cloud holds a status, though nothing said so: an answer may be lost after the deed. */
async function isHeld(id: RecordId, name: string, text: string): Promise<boolean> {
  const result = await getObject(id);
  const statuses = (succeeded(result) && result.res?.data?.resource?.statuses) || [];
  return statuses.some((status) => status.name === name && status.value === text);
}

function storeStatus(id: RecordId, name: string, value: unknown): Promise<boolean> {
  const text = JSON.stringify(value);
  return changeSetup({ owner: id, path: ["statusDictionary", name] }, text, async () => {
    return succeeded(await addStatus(id, name, text)) || isHeld(id, name, text);
  });
}

const programmeOf = (record: StoredObject): Programme => ({
  week: readWeek(record),
  setpoints: readModeSetpoints(record.statusDictionary),
});

/** As the cloud has it by now: what another phone has changed may not have been told yet. */
async function presentRecord(id: RecordId): Promise<StoredObject | undefined> {
  const result = await getObject(id, COMMAND_TIMEOUT);
  const resource = succeeded(result) ? result.res?.data?.resource : undefined;
  return resource && readRecords(appStore(), [resource]).entities.objects?.[id];
}

/**
 * Changes run one after the other, each on what there is by then: none undoes what another one, or another phone, has
 * changed. Answers whether all was taken; when not, the user has been told.
 */
const changeInTurn = (id: RecordId, change: (record: StoredObject) => Promise<boolean>): Promise<boolean> =>
  inTurn(id, async () => {
    const hasSignedOut = watchSignOut();
    const record = await presentRecord(id);
    if (record) return change(record);
    if (!hasSignedOut()) tellDeviceFailure(id, true);
    return false;
  });

/** The thermostat first: what it refuses is never stored. What can't be stored gives way to what the cloud holds. */
async function changeCalendar(record: StoredObject, next: Partial<Programme>, store: () => Promise<boolean>) {
  const { id } = record;
  if (!(await sendCalendar(id, { ...programmeOf(record), ...next }))) return false;
  if (await store()) return true;
  await sendCalendar(id, programmeOf((await presentRecord(id)) ?? record));
  return false;
}

function saveWeek(record: StoredObject, week: WeekSchedule): Promise<boolean> {
  const { id } = record;
  const parameter = timeSlotsParameter(formatServerWeek(week));
  if (isGatewayThermostat(record)) {
    return changeCalendar(record, { week }, () => storeStatus(id, SCHEDULES, [parameter]));
  }
  const setting = { owner: id, path: ["parameters", TIME_SLOTS] } as const;
  return changeSetup(setting, parameter.value, () => updateParametersOnServer(id, [parameter]));
}

/** `dayIndex`: 0 is Monday. */
export function saveDay(id: RecordId, dayIndex: number, day: Day): Promise<boolean> {
  const ranges = day.filter((range) => lengthOf(range) > 0);
  const saving = changeInTurn(id, (record) =>
    saveWeek(
      record,
      readWeek(record).map((stored, at) => (at === dayIndex ? ranges : stored)),
    ),
  );
  return showDayMeanwhile(id, dayIndex, ranges, saving);
}

export function saveModeSetpoint(id: RecordId, mode: string, value: number | string): Promise<boolean> {
  const saving = changeInTurn(id, (record) => {
    const setpoints = { ...readModeSetpoints(record.statusDictionary), [mode]: value };
    return changeCalendar(record, { setpoints }, () => storeStatus(id, MODE_SETPOINTS, setpoints));
  });
  return showSetpointMeanwhile(id, mode, value, saving);
}

/** The thermostat itself isn't told. */
export const saveHolidays = (id: RecordId, { startDate, endDate }: Required<HolidayPeriod>) =>
  inTurn(id, () => storeStatus(id, HOLIDAYS, { startDate, endDate }));
