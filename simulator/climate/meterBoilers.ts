import { Device } from "../devices/device";
import type { Home } from "../world/home";

/** In which a boiler of 2 kW uses 1 kWh. */
const UNIT = 30 * 60_000;

function count(boiler: Device): void {
  if (boiler.get("status") !== "on") {
    boiler.halt("meter");
    return;
  }
  const readAgain = () => {
    boiler.report({ watts: String(Number(boiler.get("watts")) + 1) });
    count(boiler);
  };
  boiler.move(UNIT, readAgain, "meter");
}

export function meterBoilers(home: Home): void {
  home.subscribe((event) => {
    if (event.type !== "status" || event.name !== "status" || !event.record.statuses.has("watts")) return;
    count(new Device(event.record, home));
  });
}
