import { frostFree } from "../drawings/climate";
import * as devices from "../drawings/devices";
import { clockFace, powerSign, rocket, suitcase } from "../drawings/signs";
import { moon, sun } from "../drawings/sky";
import { icon } from "../kit/document";
import { iconTable } from "../kit/iconTable";
import { area, line, ring } from "../kit/ink";
import { around, turn } from "../kit/shape";

const digits = { 1: "M25.5 35.5L29 33.5V44.5", 2: "M25.5 35.8A3.3 3.3 0 1 1 31.2 38.8L25.3 44.3H32" };

/** A smaller, half-filled sun. The number below it says by how many degrees the mode lowers the temperature. */
const comfortLess = (degrees: 1 | 2) =>
  icon(
    ring(24, 16.5, 6.2, 2.6),
    area("M24 10.3A6.2 6.2 0 0 1 24 22.7Z"),
    around(8, line("M24 5V6.3", 0, 2.6), [24, 16.5]),
    line("M15.5 39.3H20.5", 0, 2.6),
    line(digits[degrees], 0, 2.6),
  );

const boiler = () => icon(devices.boiler());
const heater = () => icon(devices.heater());
const socket = () => icon(devices.socket());

/** The range's own devices and heating modes. */
export const KavelaIcons = iconTable({
  KavelaBoiler: boiler,
  KavelaBoilerExternal: boiler,
  KavelaHeater: heater,
  KavelaPlugIn: socket,
  KavelaPlugOut: socket,
  KavelaWirePilotFrostFree: () => icon(frostFree()),
  KavelaWirePilotEco: () => icon(moon()),
  KavelaWirePilotPower: () => icon(powerSign()),
  KavelaWirePilotComfort: () => icon(sun()),
  "KavelaWirePilotComfort-1": () => comfortLess(1),
  "KavelaWirePilotComfort-2": () => comfortLess(2),
  KavelaWirePilotProgram: () => icon(clockFace()),
  KavelaThermostatAbsence: () => icon(suitcase()),
  KavelaThermostatBoost: () => icon(rocket()),
  KavelaVDP: () => icon(devices.doorPhone()),
});

/** The states of the range's devices, laid over their icons. */
export const KavelaIconsStatuses = iconTable({
  KavelaHeater_on: () => icon(devices.heat()),
  KavelaWirePilot_on: () => icon(devices.heat()),
  KavelaPlug_on: () => icon(devices.socketOn()),
  KavelaBoiler_on: () => icon(devices.boilerOn()),
  s1_off: () => icon(),
  s1_on: () => icon([-180, -135, -90, -45, 0, 45, 135].flatMap((angle) => turn(line("M37 24H41"), angle))),
});

/** Zigbee modules have the same drawings as the range's own devices. */
export const ezspIcons = iconTable({ SwitchEzsp2: socket, EzspHeater: heater, EzspBoiler: boiler });
