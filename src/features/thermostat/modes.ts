import { findEntry } from "@/config/findEntry";
import type { StatusDictionary } from "@/records/types";
import type { ColorKey, useTheme } from "@/theme";

interface ThermostatMode {
  colors: {
    /** The strong colour, of blocks and icons. Where the palette lacks the key, the component chooses a colour. */
    icon: ColorKey | "additional_2_light";
    /** The pale colour, of cards. */
    card: ColorKey;
  };
  /** Setpoints, in °C. */
  min: number;
  max: number;
}

const away = { icon: "primary_2_medium", card: "primary_2_lighter" } as const;

/** By the mode's name. "ABSENCE" and "absence" are two modes. */
export const thermostatModes: Readonly<Record<string, ThermostatMode>> = {
  ECO: { colors: { icon: "additional_1_light", card: "additional_1_lighter" }, min: 0, max: 23 },
  COMFORT: { colors: { icon: "primary_1_medium", card: "primary_1_lighter" }, min: 0, max: 25 },
  NIGHT: { colors: { icon: "information_medium", card: "information_lighter" }, min: 0, max: 18 },
  AWAY: { colors: away, min: 0, max: 18 },
  ABSENCE: { colors: away, min: 0, max: 18 },
  HOLIDAY: { colors: away, min: 0, max: 18 },
  FROST_FREE: { colors: { icon: "information_dark", card: "information_lighter" }, min: 0, max: 12 },
  MANUAL: { colors: { icon: "additional_2_light", card: "additional_2_lighter" }, min: 0, max: 40 },
  OFF: { colors: { icon: "information_dark", card: "information_lighter" }, min: 0, max: 15 },
  absence: { colors: away, min: 0, max: 16 },
};

/** The mode that the thermostat reports, in small letters: some write it in capitals. */
export const ownMode = ({ mode = "" }: StatusDictionary) => String(mode).toLowerCase();

/** Returns "off" or "holiday" if the thermostat is in that mode: it then ignores its setpoint and its programme. */
export const restingMode = (statuses: StatusDictionary) =>
  ["off", "holiday"].find((mode) => mode === ownMode(statuses));

/** Returns the mode that is in force: in "auto", the one that the programme chose last. */
export function modeInForce(statuses: StatusDictionary): string {
  const mode = ownMode(statuses);
  return mode === "manual" ? mode : (restingMode(statuses) ?? String(statuses.__th_auto_mode ?? mode));
}

/** The colour of a mode's hours. */
export function blockColor(theme: ReturnType<typeof useTheme>["theme"], mode = ""): string {
  const color = findEntry(thermostatModes, mode)?.colors.icon;
  return (color && theme[color as ColorKey]) || "blue";
}
