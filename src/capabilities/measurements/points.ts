import { overlay } from "@/records/serverMap";

export interface Point {
  x: Date;
  y: number;
}

/** Points by the status that was measured. */
export type Series = Readonly<Record<string, readonly Point[]>>;

interface Sample {
  /** Milliseconds since the epoch. */
  t: number;
  /** Missing where nothing was measured. */
  v?: number | string | null;
}

const readPoint = ({ t, v }: Sample): Point[] =>
  v === undefined || v === null || Number.isNaN(Number(v)) ? [] : [{ x: new Date(t), y: Number(v) }];

/** Reads the cloud's answer, and leaves out statuses without a measurement. */
export function readSeries(answer: unknown): Series {
  const measured = Object.entries((answer ?? {}) as Record<string, unknown>).map(
    ([status, samples]) => [status, Array.isArray(samples) ? samples.flatMap(readPoint) : []] as const,
  );
  return overlay(undefined, Object.fromEntries(measured.filter(([, points]) => points.length > 0)));
}

export function nearestPoint(points: readonly Point[], time: number): Point | undefined {
  const distance = ({ x }: Point) => Math.abs(x.getTime() - time);
  return points.reduce<Point | undefined>(
    (nearest, point) => (nearest && distance(nearest) <= distance(point) ? nearest : point),
    undefined,
  );
}
