import { Device } from "../devices/device";
import { execute } from "../devices/execute";
import type { Home, HomeEvent } from "../world/home";
import type { HomeRecord } from "../world/records";
import { programmedMode } from "./programmes";

const MINUTE = 60_000;
/** How far the room may be off before the heaters are switched. */
const TOLERANCE = 0.2;
/** Where a thermostat that is off still heats, in °C. */
const FROST_FREE = 5;

const idsIn = (value: unknown) =>
  String(value ?? "")
    .match(/\d+/g)
    ?.map(Number) ?? [];

const read = (record: HomeRecord, name: string, olderName: string) =>
  record.parameters.get(name) ?? record.parameters.get(olderName);
const probeOf = (record: HomeRecord) => Number(read(record, "probe", "probe_id"));

/** The setpoints that a thermostat was created with, and those that were chosen since. */
function modeSetpoint(thermostat: Device, mode: string): string | undefined {
  const texts = [thermostat.record.parameters.get("modes"), thermostat.get("__user_modesetpoints")];
  const setpoint = Object.assign({}, ...texts.map((text) => JSON.parse(String(text ?? "{}"))))[mode];
  return setpoint === undefined ? undefined : String(setpoint);
}

/** A setpoint that was chosen by hand stays until the programme comes to another mode, or has another week. */
function followProgramme(thermostat: Device, isNew = false): void {
  const mode = programmedMode(thermostat.record, thermostat.home.clock.now());
  if (mode !== undefined && (isNew || mode !== thermostat.get("__th_auto_mode"))) {
    const setpoint = modeSetpoint(thermostat, mode);
    thermostat.report({ __th_auto_mode: mode, ...(setpoint !== undefined && { setpoint }) });
  }
  thermostat.move(MINUTE, () => followProgramme(thermostat), "programme");
}

function aimOf(thermostat: Device, mode: string | undefined): number {
  const { parameters } = thermostat.record;
  const ownSetpoint = mode === "off" ? FROST_FREE : thermostat.get("setpoint");
  return Number(parameters.get(`setpoint_${mode}`) ?? ownSetpoint);
}

function wantedHeat(thermostat: Device, mode: string | undefined): "on" | "off" | undefined {
  if (thermostat.get("status") === "off") return "off";
  const probe = thermostat.home.records.get(probeOf(thermostat.record));
  const missing = aimOf(thermostat, mode) - Number(probe?.statuses.get("temperature")?.value);
  if (missing > TOLERANCE) return "on";
  return missing < -TOLERANCE ? "off" : undefined;
}

function regulate(thermostat: Device, isNew = false): void {
  const { home, record } = thermostat;
  const mode = thermostat.get("__th_mode") ?? thermostat.get("mode");
  if (mode === "auto") followProgramme(thermostat, isNew);
  else thermostat.halt("programme");

  const heat = wantedHeat(thermostat, mode === "auto" ? thermostat.get("__th_auto_mode") : mode);
  if (!heat) return;
  for (const id of idsIn(read(record, "heaters", "heater_ids"))) {
    const heater = home.records.get(id);
    if (heater && heater.statuses.get("status")?.value !== heat) {
      execute(home, heater, { name: heat.toUpperCase() });
    }
  }
}

/** After these the week, or what its modes mean, is another one. */
const isNewWeek = (event: HomeEvent) =>
  event.type === "changed" || (event.type === "status" && /^(mode|calendar)$/.test(event.name));

/** Thermostats act when somebody changes them, and whenever their probe reads something new. */
export function runThermostats(home: Home): void {
  home.subscribe((event) => {
    if (event.type !== "status" && event.type !== "changed") return;
    const { record } = event;
    if (record.typeName === "application") regulate(new Device(record, home), isNewWeek(event));
    if (event.type !== "status" || event.name !== "temperature") return;
    for (const application of home.ofType("application")) {
      if (probeOf(application) === record.id) regulate(new Device(application, home));
    }
  });
}
