import { format } from "date-fns/format";
import type { Point } from "./points";

export type Extent = readonly [low: number, high: number];

export const ranges = ["day", "week", "month", "year"] as const;
export type Range = (typeof ranges)[number];

const timeFormats: Record<Range, string> = {
  day: "HH'h'mm",
  week: "dd/HH'h'",
  month: "dd/MM",
  year: "dd/MM",
};

const units: Record<string, string> = { temperature: "°C", humidity: " %" };

const unitOf = (status = "") => units[status] ?? "";

export const timeLabel = (time: number | Date, range: Range) => format(time, timeFormats[range]);

export const valueLabel = (value: number, status?: string) => `${Number(value.toFixed(1))}${unitOf(status)}`;

export const cursorLabel = ({ x, y }: Point, status?: string) =>
  `${format(x, "dd/MM")},${Math.round(y)}${unitOf(status)}`;

/** The values that the axis spans, with air above and below the line. */
export function valueExtent(points: readonly Point[]): Extent {
  const values = points.map(({ y }) => y);
  const low = Math.min(...values);
  const high = Math.max(...values);
  const pad = Math.max((high - low) / 5, 1);
  return [Math.floor(low) - pad, Math.ceil(high) + pad];
}

/** Round values within the extent, at most nine. */
export function valueTicks([low, high]: Extent): number[] {
  const roughStep = (high - low) / 8;
  const power = 10 ** Math.floor(Math.log10(roughStep));
  const step = power * ([1, 2, 5].find((factor) => factor * power >= roughStep) ?? 10);
  const first = Math.ceil(low / step);
  return Array.from({ length: Math.floor(high / step) - first + 1 }, (_, at) => (first + at) * step);
}

/** Places for labels of this width, side by side between two ends. */
export function labelPlaces(from: number, to: number, labelWidth: number): number[] {
  const count = Math.max(Math.floor((to - from) / labelWidth), 2);
  const step = (to - from - labelWidth) / (count - 1);
  return Array.from({ length: count }, (_, at) => from + labelWidth / 2 + at * step);
}
