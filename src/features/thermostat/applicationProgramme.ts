import { parameterKind, statusKind, type Values, writeParameters } from "@/cloud/aims/recordAims";
import type { AimKind } from "@/cloud/aims/types";
import type { StatusDictionary } from "@/records/types";
import { readModeSetpoints } from "./readThermostat";
import { sendCalendar } from "./tellThermostat";
import { MODE_SETPOINTS, missingSetpoints } from "./week/modeSetpoints";
import { readTimeSlots, TIME_SLOTS } from "./week/timeSlots";

/** "modes" holds the setpoints from the thermostat's creation. They are read, but never changed. */
const parameters = parameterKind("applicationProgramme", [TIME_SLOTS, "modes"]);
const chosenSetpoints = statusKind("chosenSetpoints", [MODE_SETPOINTS]);

/** Adds a setpoint for each mode of the week that has none. */
export function withSetpoints(held: Values): Values {
  const setpoints = readModeSetpoints({ parameters: held, statusDictionary: held as StatusDictionary });
  const missing = missingSetpoints(readTimeSlots(held[TIME_SLOTS]) ?? [], setpoints);
  if (Object.keys(missing).length === 0) return held;
  return { ...held, [MODE_SETPOINTS]: JSON.stringify({ ...setpoints, ...missing }) };
}

/**
 * The week and setpoints of a thermostat that is an application of the cloud. The application reads them in its own
 * record.
 */
export const applicationProgramme: AimKind<Values> = {
  ...parameters,
  isUnreadable: true,
  async read(about) {
    const [setpoints, others] = await Promise.all([chosenSetpoints.read(about), parameters.read(about)]);
    return setpoints && others && { ...others, ...setpoints };
  },
  /** Writes the setpoints first, so that no hour begins in a mode without one. */
  async write({ wanted, ...about }, held) {
    const { [TIME_SLOTS]: slots = held[TIME_SLOTS], [MODE_SETPOINTS]: chosen } = wanted;
    const setpoints = chosen === undefined ? {} : { [MODE_SETPOINTS]: String(chosen) };
    const answer = await chosenSetpoints.write({ ...about, wanted: setpoints }, held as StatusDictionary);
    if (answer !== "done") return answer;
    if (slots !== held[TIME_SLOTS])
      return writeParameters(about.device, [{ name: TIME_SLOTS, value: slots }]);
    // Sent to the application as well, so that the new setpoint takes effect at once.
    return chosen === undefined ? "done" : sendCalendar(about.device, setpoints);
  },
  /** One phone may have written the week, and another the setpoints, which then lack some of the week's modes. */
  wholeOf: withSetpoints,
};
