import type { HomeRecord } from "../world/records";

interface ProgEntry {
  cron: string | null;
  value: string;
  duration?: number | string;
}

interface TimeSlot {
  day: number;
  hstart: number;
  mstart: number;
  hstop: number;
  mstop: number;
  mode: string;
}

const listOf = <T>(value: unknown): T[] => {
  const list = typeof value === "string" && value ? JSON.parse(value) : value;
  return Array.isArray(list) ? list : [];
};

function progMode(prog: ProgEntry[], weekday: number, minute: number): string {
  const current = prog.find(({ cron, duration }) => {
    const [minutes, hours, , , days] = cron?.split(" ") ?? [];
    const start = Number(hours) * 60 + Number(minutes);
    // Day 1 is Sunday.
    return (
      days?.split(",").includes(String(weekday + 1)) && start <= minute && minute < start + Number(duration)
    );
  });
  return current?.value ?? "off";
}

function slotMode(slots: TimeSlot[], weekday: number, minute: number): string | undefined {
  return slots.find(
    ({ day, hstart, mstart, hstop, mstop }) =>
      day === weekday && hstart * 60 + mstart <= minute && minute < hstop * 60 + mstop,
  )?.mode;
}

/** The mode that a thermostat's own programme sets for the time `now`. */
export function programmedMode({ parameters }: HomeRecord, now: number): string | undefined {
  const date = new Date(now);
  const minute = date.getHours() * 60 + date.getMinutes();
  return parameters.has("prog")
    ? progMode(listOf(parameters.get("prog")), date.getDay(), minute)
    : slotMode(listOf(parameters.get("timeSlots")), date.getDay(), minute);
}
