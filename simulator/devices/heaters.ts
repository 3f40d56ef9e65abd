import { onOff, sets, toggle } from "./actions";
import type { Device } from "./device";
import type { DeviceKind } from "./types";

/** Heaters also measure how warm their room is. */
const heater = {
  className: "Heater",
  statusImages: [{ status: "status", iconSet: "status_on_off" }],
  statuses: { status: "off", temperature: "20.1" },
  actions: onOff,
  deeds: { "press its button": toggle },
};

const [running, stopped] = [
  { status: "on", watts: "2000" },
  { status: "off", watts: "0" },
];
const drawingPower = {
  statuses: stopped,
  actions: { ON: sets(running), OFF: sets(stopped) },
  deeds: {
    "press its button": (device: Device) => device.report(device.get("status") === "on" ? stopped : running),
  },
};

const pilotWire = {
  className: "Heater",
  statuses: { status: "eco", temperature: "20.1" },
  actions: {
    OFF: sets({ status: "off" }),
    COMFORT: sets({ status: "comfort" }),
    "COMFORT -1": sets({ status: "comfort-1" }),
    "COMFORT -2": sets({ status: "comfort-2" }),
    ECO: sets({ status: "eco" }),
    "HORS-GEL": sets({ status: "frost-free" }),
  },
};

export const heaters: DeviceKind[] = [
  {
    ...heater,
    typeName: "KavelaHeater",
    path: "heater/on_off",
    pairing: { type: "heater", subtype: "on_off" },
  },
  {
    ...heater,
    typeName: "KavelaBoiler",
    path: "heater/boiler",
    pairing: { type: "heater", subtype: "boiler" },
    statuses: { status: "off" },
    statusImages: [{ status: "status", iconSet: "EzspBoiler_status" }],
  },
  {
    ...pilotWire,
    typeName: "KavelaWirePilot",
    path: "heater/wire_pilot",
    pairing: { type: "heater", subtype: "wire_pilot" },
  },
  { ...heater, typeName: "EzspHeater", path: "ezsp/heater" },
  {
    ...heater,
    typeName: "EzspBoiler",
    path: "ezsp/boiler",
    ...drawingPower,
  },
  { ...pilotWire, typeName: "EzspWirePilot", path: "ezsp/wire_pilot" },
];
