import { Device } from "../devices/device";
import type { Home } from "../world/home";
import type { HomeRecord } from "../world/records";

const DEGREES_A_STEP = 0.1;
/**
 * Milliseconds that a step takes. Warming up is quick enough to watch. Cooling is slow: otherwise a thermostat would
 * switch its heaters all day.
 */
const WARMING_STEP = 3000;
const COOLING_STEP = 10 * 60_000;

/** The temperature that a room reaches, in °C, by the status of its heater. */
const warmth: Record<string, number> = {
  on: 24,
  comfort: 21,
  "comfort-1": 20,
  "comfort-2": 19,
  eco: 17,
  "frost-free": 12,
  off: 12,
};

/**
 * Returns the temperature to which a device warms its room. A thermostat on the wall stands for the heating that it
 * switches.
 */
function heatOf({ typeName, statuses }: HomeRecord): number | undefined {
  if (typeName.startsWith("Thermostat_"))
    return Math.max(Number(statuses.get("setpoint")?.value), warmth.off ?? 0);
  const isHeater = /Heater|WirePilot/.test(typeName);
  return isHeater ? (warmth[statuses.get("status")?.value ?? "off"] ?? 0) : undefined;
}

const warmthOf = (home: Home, room: number | undefined) =>
  Math.max(...[...home.records.values()].map((record) => (record.room === room && heatOf(record)) || 0));

function drift(probe: Device): void {
  const reading = () => Number(probe.get("temperature"));
  const left = warmthOf(probe.home, probe.record.room) - reading();
  if (!(Math.abs(left) >= DEGREES_A_STEP)) {
    probe.halt("warmth");
    return;
  }
  const readAgain = () => {
    probe.report({ temperature: (reading() + Math.sign(left) * DEGREES_A_STEP).toFixed(1) });
    drift(probe);
  };
  probe.move(left > 0 ? WARMING_STEP : COOLING_STEP, readAgain, "warmth");
}

/** After a change of a heater, the probes of its room follow until the room is as warm as it gets. */
export function warmRooms(home: Home): void {
  home.subscribe((event) => {
    if (event.type !== "status" || !/^(status|setpoint)$/.test(event.name)) return;
    if (heatOf(event.record) === undefined) return;
    for (const record of home.records.values()) {
      const isMeasured = /^(Probe|Thermostat|Heater)$/.test(record.className);
      if (isMeasured && record.room === event.record.room) drift(new Device(record, home));
    }
  });
}
