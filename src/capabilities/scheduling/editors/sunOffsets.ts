import type { TFunction } from "i18next";
import type { SunSelection } from "@/device/tasks/types";

const HOUR = 60;
const before = [4 * HOUR, 3 * HOUR, 2 * HOUR, 60, 45, 30, 15, 10, 5];

/** Minutes from sunrise or sunset that the wheel offers; negative before it. */
const sunOffsetChoices = [...before.map((minutes) => -minutes), 0, ...[...before].reverse()];

/** Returns the wheel's rows. The offset that the task has is added where the wheel doesn't offer it. */
export const offsetsWith = (stored: number): number[] =>
  [...new Set([...sunOffsetChoices, stored])].sort((a, b) => a - b);

export function offsetLabel(t: TFunction, event: SunSelection["event"], offset: number): string {
  if (offset === 0) return t(`scenarios:${event.toUpperCase()}`);
  const minutes = Math.abs(offset);
  const inHours = minutes > HOUR && minutes % HOUR === 0;
  const unit = `${inHours ? "h" : "mn"}${offset < 0 ? "-" : "+"}`;
  return `${inHours ? minutes / HOUR : minutes} ${t(`scenarios:${unit}`)}`;
}
