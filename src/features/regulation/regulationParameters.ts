import { pursueAim } from "@/cloud/aims/pursueAim";
import { parameterKind } from "@/cloud/aims/recordAims";
import { showMeanwhile } from "@/device/showMeanwhile";
import type { RecordId } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectRuntimeDatas } from "@/store/selectors";

/** The whole degrees from `from` up to, but not including, `to`. */
const doRange = (from: number, to: number) => Array.from({ length: to - from }, (_, at) => String(from + at));

/** The setpoints that each mode offers, in °C. */
export const setPointsArray = [
  { mode: "boost", setpoints: doRange(20, 35) },
  { mode: "comfort", setpoints: doRange(18, 31) },
  { mode: "eco", setpoints: doRange(16, 23) },
  { mode: "absence", setpoints: doRange(8, 18) },
  { mode: "frost_free", setpoints: doRange(0, 11) },
];

/** How long a room takes to respond to its heating, in minutes. */
export const thermostatDelayOptions = [
  { id: 5, label: "thermostat:THERMOSTAT_DELAY_LOW" },
  { id: 10, label: "thermostat:THERMOSTAT_DELAY_INTERMEDIATE" },
  { id: 20, label: "thermostat:THERMOSTAT_DELAY_HIGH" },
  { id: 60, label: "thermostat:THERMOSTAT_DELAY_VERY_HIGH" },
];

export const setpointKinds = [...setPointsArray, { mode: "manual" }].map(({ mode }) =>
  parameterKind(`setpoint_${mode}`),
);

export function saveSetpoint(id: RecordId, mode: string, setpoint: number): Promise<boolean> {
  const name = `setpoint_${mode}` as const;
  // Only the last of several quick presses is saved.
  const isLatest = () => getObjectRuntimeDatas(appState(), id)?.[name] === setpoint;
  const saving = pursueAim(parameterKind(name), id, () => (isLatest() ? { [name]: setpoint } : undefined));
  return showMeanwhile(id, name, setpoint, saving);
}
