import { Device } from "../devices/device";
import { calendarSetpoint } from "../devices/thermostatCommand";
import type { Home } from "../world/home";

const MINUTE = 60_000;

/** What a thermostat on the wall aims at in a mode that has a setpoint of its own. */
const fixedSetpoints: Record<string, string> = { off: "5.5", holiday: "12.0" };

/** A setpoint that was chosen by hand stays until the calendar comes to another one. */
function followCalendar(thermostat: Device, last?: string): void {
  const planned = calendarSetpoint(thermostat.get("calendar") ?? "", thermostat.home.clock.now());
  if (planned !== undefined && planned !== last) thermostat.report({ setpoint: planned });
  thermostat.move(MINUTE, () => followCalendar(thermostat, planned), "calendar");
}

/** Runs the thermostats on the wall: they know their week, and keep to it without the cloud. */
export function followCalendars(home: Home): void {
  home.subscribe((event) => {
    if (event.type !== "status" || event.record.className !== "Thermostat") return;
    if (event.name !== "mode" && event.name !== "calendar") return;
    const thermostat = new Device(event.record, home);
    const mode = thermostat.get("mode") ?? "auto";
    thermostat.halt("calendar");
    const setpoint = fixedSetpoints[mode];
    if (mode === "auto") followCalendar(thermostat);
    else if (setpoint) thermostat.report({ setpoint });
  });
}
