import { findEntry } from "../findEntry";

interface HeatingMode {
  /** Icon key. */
  icon: string;
  /** Translation key. */
  label: string;
  mode: string;
}

/** A stretch of a day, from "HH:MM" to "HH:MM"; the day ends at "24:00". */
export interface DayRange {
  start: string;
  end: string;
  mode: string;
}

interface HeaterFamily {
  programs: Readonly<Record<string, HeatingMode>>;
  /** The mode when none is known. */
  default: string;
  defaultSchedule: readonly DayRange[][];
}

const heatingMode = (mode: string, icon: string, label: string): HeatingMode => ({
  mode,
  icon,
  label: `scenarios:${label}`,
});

/** Pilot-wire modules say "frost-free", the thermostat application "frost_free". */
export const heaterBasePrograms = {
  eco: heatingMode("eco", "KavelaWirePilotEco", "HEATER_MODE_ECO"),
  comfort: heatingMode("comfort", "KavelaWirePilotComfort", "HEATER_MODE_COMFORT"),
  "comfort-1": heatingMode("comfort-1", "KavelaWirePilotComfort", "HEATER_MODE_COMFORT_1"),
  "comfort-2": heatingMode("comfort-2", "KavelaWirePilotComfort", "HEATER_MODE_COMFORT_2"),
  on: heatingMode("on", "KavelaWirePilotComfort", "HEATER_MODE_ON"),
  off: heatingMode("off", "KavelaWirePilotEco", "HEATER_MODE_OFF"),
  frost_free: heatingMode("frost_free", "KavelaWirePilotFrostFree", "THERMOSTAT_MODE_FROSTFREE"),
  "frost-free": heatingMode("frost-free", "KavelaWirePilotFrostFree", "THERMOSTAT_MODE_FROSTFREE"),
  absence: heatingMode("absence", "KavelaThermostatAbsence", "THERMOSTAT_MODE_ABSENCE"),
  boost: heatingMode("boost", "KavelaThermostatBoost", "THERMOSTAT_MODE_BOOST"),
};

type Mode = keyof typeof heaterBasePrograms;

const withoutMode = ({ icon, label }: HeatingMode) => ({ icon, label });

export const kavelaHeaterMode = {
  eco: withoutMode(heaterBasePrograms.eco),
  comfort: withoutMode(heaterBasePrograms.comfort),
  "comfort-1": withoutMode(heaterBasePrograms["comfort-1"]),
  "comfort-2": withoutMode(heaterBasePrograms["comfort-2"]),
};

/** Builds a day from the hours at which each mode begins. */
function day(...changes: [start: string, mode: Mode][]): DayRange[] {
  return changes.map(([start, mode], at) => ({ start, end: changes[at + 1]?.[0] ?? "24:00", mode }));
}

export const wirepilot_normalDay = day(
  ["00:00", "eco"],
  ["06:00", "comfort-1"],
  ["09:00", "eco"],
  ["12:00", "comfort-2"],
  ["17:00", "comfort-1"],
  ["22:00", "eco"],
);
export const wirepilot_wp_weekendDay = day(
  ["00:00", "eco"],
  ["07:00", "comfort-1"],
  ["12:00", "comfort"],
  ["17:00", "comfort-2"],
  ["22:00", "eco"],
);
export const boilerDay = day(["00:00", "on"], ["06:00", "off"], ["22:00", "on"]);
export const heaterOnOff_normalDay = day(
  ["00:00", "off"],
  ["06:00", "on"],
  ["09:00", "off"],
  ["12:00", "on"],
  ["14:00", "off"],
  ["17:00", "on"],
  ["22:00", "off"],
);
export const heaterOnOff_weekendDay = day(["00:00", "off"], ["08:00", "on"], ["22:00", "off"]);

/** Monday to Sunday; each day has ranges of its own. */
const week = (workingDay: DayRange[], weekendDay: DayRange[]): DayRange[][] =>
  Array.from({ length: 7 }, (_, at) => (at < 5 ? workingDay : weekendDay).map((range) => ({ ...range })));

export const wirePilotDefaultScheduledatas = week(wirepilot_normalDay, wirepilot_wp_weekendDay);
export const boilerDefaultScheduledatas = week(boilerDay, boilerDay);
export const heaterDefaultScheduledatas = week(heaterOnOff_normalDay, heaterOnOff_weekendDay);

const programs = (...modes: Mode[]): Record<string, HeatingMode> =>
  Object.fromEntries(modes.map((mode) => [mode, heaterBasePrograms[mode]]));

/** Maps a record type to its modes; a thermostat application stands under its application id. */
export const heaterFamilyPrograms: Readonly<Record<string, HeaterFamily>> = {
  KavelaHeater: {
    programs: programs("on", "off"),
    default: "off",
    defaultSchedule: heaterDefaultScheduledatas,
  },
  KavelaBoiler: {
    programs: programs("on", "off"),
    default: "off",
    defaultSchedule: boilerDefaultScheduledatas,
  },
  KavelaWirePilot: {
    programs: programs("eco", "comfort", "comfort-1", "comfort-2", "frost-free", "off"),
    default: "eco",
    defaultSchedule: wirePilotDefaultScheduledatas,
  },
  kavela_thermostat: {
    programs: programs("off", "frost_free", "absence", "eco", "comfort", "boost"),
    default: "off",
    defaultSchedule: wirePilotDefaultScheduledatas,
  },
};

const modeOf = (family: string, mode: string): HeatingMode | undefined =>
  findEntry(findEntry(heaterFamilyPrograms, family)?.programs ?? {}, mode);

export const getModeLabel = (family: string, mode: string) => modeOf(family, mode)?.label ?? "unknown";
export const getModeIcon = (family: string, mode: string) => `${modeOf(family, mode)?.icon ?? "empty"}.svg`;
