import type { ModeSetpoints } from "./modeSetpoints";
import type { TimeSlot } from "./timeSlots";

const digits = (number: number, width: number) => String(number).padStart(width, "0");

/**
 * The week as the thermostat itself reads it: for each slot its day, its start and its setpoint in tenths of a degree,
 * eight digits in all. Slots in a mode without a setpoint are left out.
 */
export function gatewayCalendar(slots: readonly TimeSlot[], setpoints: ModeSetpoints): string {
  return slots
    .map(({ day, hstart, mstart, mode }) => {
      const tenths = Math.round(Number(setpoints[mode] ?? Number.NaN) * 10);
      const isComplete = [tenths, hstart, mstart].every(Number.isFinite);
      return isComplete ? `${day}${digits(hstart, 2)}${digits(mstart, 2)}${digits(tenths, 3)}` : "";
    })
    .join("");
}
