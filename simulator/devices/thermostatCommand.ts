import { Refusal } from "../world/refusal";
import type { Device } from "./device";
import type { Action } from "./types";

/** Each slot: the day (0 for Sunday), the hour and minute of its start, and the setpoint in tenths of a degree. */
const CALENDAR = /^(?:[0-6](?:[01]\d|2[0-3])[0-5]\d\d{3})+$/;
const MINUTE = 60_000;

const isBetween = (lowest: number, highest: number) => (value: string) =>
  value !== "" && Number(value) >= lowest && Number(value) <= highest;
const modes = ["off", "manual", "auto", "holiday", "learning"];

/** What each aspect may be set to. */
const aspects: Record<string, (value: string) => boolean> = {
  setpoint: isBetween(0, 40),
  calendar: (value) => CALENDAR.test(value),
  mode: (value) => modes.includes(value),
  permit_join: isBetween(1, 10),
  temperature_offset: isBetween(-3, 3),
  brightness: isBetween(0, 100),
};

function check({ aspect, value }: Record<string, unknown>): void {
  const isPossible = typeof value === "string" && aspects[String(aspect)]?.(value);
  if (!isPossible)
    throw new Refusal(422, "invalid_argument", `No thermostat sets "${aspect}" to "${value}".`);
}

/** Devices write degrees with one decimal, whatever they were told. */
const degrees = (value: unknown) => Number(value).toFixed(1);

function set(device: Device, { aspect, value }: Record<string, unknown>): void {
  const name = String(aspect);
  device.report({
    [name]: name === "setpoint" || name === "temperature_offset" ? degrees(value) : String(value),
  });
  if (name === "permit_join") {
    device.move(Number(value) * MINUTE, () => device.report({ permit_join: "0" }), "joining");
  }
}

export const thermostatActions: Record<string, Action> = {
  SET: { needs: ["aspect", "value"], check, run: set },
};

/** The setpoint that a calendar has for a moment: a slot lasts until the next one begins, also over midnight. */
export function calendarSetpoint(calendar: string, now: number): string | undefined {
  const date = new Date(now);
  const present = `${date.getDay()}${String(date.getHours()).padStart(2, "0")}${String(date.getMinutes()).padStart(2, "0")}`;
  const slots = (calendar.match(/\d{8}/g) ?? []).sort();
  const current = slots.findLast((slot) => slot.slice(0, 5) <= present) ?? slots.at(-1);
  return current && degrees(Number(current.slice(5)) / 10);
}
