import { pursueAim } from "@/cloud/aims/pursueAim";
import { statusKind, type Values } from "@/cloud/aims/recordAims";
import type { AimKind } from "@/cloud/aims/types";
import { showMeanwhile } from "@/device/showMeanwhile";
import type { RecordId, StatusDictionary, StoredObject } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { applicationProgramme, withSetpoints } from "./applicationProgramme";
import {
  HOLIDAYS,
  type HolidayPeriod,
  hasWeek,
  isGatewayThermostat,
  readModeSetpoints,
  readWeek,
  SCHEDULES,
} from "./readThermostat";
import { sendCalendar } from "./tellThermostat";
import { type Day, lengthOf } from "./week/dayRanges";
import { MODE_SETPOINTS } from "./week/modeSetpoints";
import { formatServerWeek, TIME_SLOTS, timeSlotsParameter } from "./week/timeSlots";

const programmeTexts = statusKind("thermostatProgramme", [SCHEDULES, MODE_SETPOINTS]);

/** The week and setpoints of a thermostat on the wall, which gets them as a calendar that can't be read back. */
const programme: AimKind<StatusDictionary> = {
  ...programmeTexts,
  isUnreadable: true,
  /** Tells the thermostat first, so that nothing it refuses is stored. */
  async write(aim, held) {
    const answer = await sendCalendar(aim.device, { ...held, ...aim.wanted });
    if (answer !== "done") return answer;
    // Not "refused", because the thermostat heats by the new week already.
    if ((await programmeTexts.write(aim, held)) !== "done") return "unanswered";
    // Another phone may have sent its calendar at the same time: send what is stored until that no longer changes.
    for (let told = ""; ; ) {
      const texts = await programmeTexts.read(aim);
      const stored = JSON.stringify(texts);
      if (stored === told) return "done";
      if (!texts || (await sendCalendar(aim.device, texts)) !== "done") return "unanswered";
      told = stored;
    }
  },
};

const holidays = statusKind("thermostatHolidays", [HOLIDAYS]);

export const thermostatAims = [programme, applicationProgramme, holidays];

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
    : pursueAim(applicationProgramme, id, (held) => {
        const { value } = change({ parameters: held });
        const { [MODE_SETPOINTS]: setpoints } = withSetpoints({ ...held, [TIME_SLOTS]: value });
        // `held` may contain setpoints that were added for modes without one, and that aren't stored yet.
        const stored = getObjectById(appState(), id)?.statusDictionary[MODE_SETPOINTS] ?? "";
        return { [TIME_SLOTS]: value, ...(setpoints !== stored && { [MODE_SETPOINTS]: setpoints }) };
      });
  return showMeanwhile(id, `savedDay ${dayIndex}`, ranges, saving);
}

/**
 * Saves the week that a new thermostat shows, unless somebody has chosen one. Resolves to whether the thermostat has a
 * week then.
 */
export async function keepShownWeek(id: RecordId): Promise<boolean> {
  const record = getObjectById(appState(), id);
  if (!record || !isGatewayThermostat(record) || hasWeek(record)) return true;
  let isThere = false;
  const isSaved = await pursueAim(programme, id, (statusDictionary) => {
    const shown = { ...record, statusDictionary };
    isThere = hasWeek(shown);
    if (isThere) return undefined;
    return { [SCHEDULES]: JSON.stringify([timeSlotsParameter(formatServerWeek(readWeek(shown)))]) };
  });
  return isSaved || isThere;
}

export async function saveModeSetpoint(id: RecordId, mode: string, value: number | string) {
  const record = getObjectById(appState(), id);
  if (!record) return false;
  const change = (held: Values) => {
    const setpoints = readModeSetpoints({ ...record, statusDictionary: held as StatusDictionary });
    return { [MODE_SETPOINTS]: JSON.stringify({ ...setpoints, [mode]: value }) };
  };
  const saving = isGatewayThermostat(record)
    ? pursueAim(programme, id, change)
    : pursueAim(applicationProgramme, id, change);
  return showMeanwhile(id, `setpoint_${mode}`, value, saving);
}

/** The thermostat itself isn't told. */
export const saveHolidays = (id: RecordId, { startDate, endDate }: Required<HolidayPeriod>) =>
  pursueAim(holidays, id, () => ({ [HOLIDAYS]: JSON.stringify({ startDate, endDate }) }));
