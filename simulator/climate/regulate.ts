import { Device } from "../devices/device";
import { execute } from "../devices/execute";
import type { Home } from "../world/home";
import { programmedMode } from "./programmes";

const MINUTE = 60_000;
/** How far the room may be off before the heaters are switched. */
const TOLERANCE = 0.2;

const idsIn = (value: unknown) =>
  String(value ?? "")
    .match(/\d+/g)
    ?.map(Number) ?? [];

function followProgramme(thermostat: Device): void {
  const mode = programmedMode(thermostat.record, thermostat.home.clock.now());
  if (mode !== undefined && mode !== thermostat.get("__th_auto_mode")) {
    const setpoint = JSON.parse(thermostat.get("__user_modesetpoints") ?? "{}")[mode];
    thermostat.report({
      __th_auto_mode: mode,
      ...(setpoint !== undefined && { setpoint: String(setpoint) }),
    });
  }
  thermostat.move(MINUTE, () => followProgramme(thermostat), "programme");
}

function wantedHeat(thermostat: Device, mode: string | undefined): "on" | "off" | undefined {
  if (thermostat.get("status") === "off") return "off";
  const { parameters } = thermostat.record;
  const probe = thermostat.home.records.get(Number(parameters.get("probe_id")));
  const missing =
    Number(parameters.get(`setpoint_${mode}`)) - Number(probe?.statuses.get("temperature")?.value);
  if (missing > TOLERANCE) return "on";
  return missing < -TOLERANCE ? "off" : undefined;
}

function regulate(thermostat: Device): void {
  const { home, record } = thermostat;
  const mode = thermostat.get("__th_mode") ?? thermostat.get("mode");
  if (mode === "auto") followProgramme(thermostat);
  else thermostat.halt("programme");

  const heat = wantedHeat(thermostat, mode === "auto" ? thermostat.get("__th_auto_mode") : mode);
  if (!heat) return;
  for (const id of idsIn(record.parameters.get("heater_ids"))) {
    const heater = home.records.get(id);
    if (heater && heater.statuses.get("status")?.value !== heat) {
      execute(home, heater, { name: heat.toUpperCase() });
    }
  }
}

/** Thermostats act when somebody changes them, and whenever their probe reads something new. */
export function runThermostats(home: Home): void {
  home.subscribe((event) => {
    if (event.type !== "status" && event.type !== "changed") return;
    const { record } = event;
    if (record.typeName === "application") regulate(new Device(record, home));
    if (event.type !== "status" || event.name !== "temperature") return;
    for (const application of home.ofType("application")) {
      if (Number(application.parameters.get("probe_id")) === record.id)
        regulate(new Device(application, home));
    }
  });
}
