import { warmthAt } from "../climate/seasons";
import { type Call, homeOf, type Route } from "../http/call";
import { Refusal } from "../world/refusal";

const DAY = 24 * 60 * 60 * 1000;

/** Past readings vary with the time of day and year around what the probe shows now, and are the same each time. */
function past(now: number, time: number, reading: number, swing: number): number {
  const wave = (at: number) => {
    const { ofDay, ofYear } = warmthAt(at);
    return ofDay + 2 * ofYear + Math.sin(at / (9 * DAY));
  };
  return Number((reading + ((wave(time) - wave(now)) * swing) / 4).toFixed(1));
}

function graph(call: Call) {
  const home = homeOf(call);
  const record = home.records.get(Number(call.params.id));
  if (!record) throw new Refusal(404, "object_not_found", `There is no object ${call.params.id}.`);
  const [start, end, points] = ["graph_start", "graph_end", "graph_points"].map((key) => {
    const value = Number(call.query.get(key));
    if (!value) throw new Refusal(400, "invalid_graph", `A graph needs "${key}", a number.`);
    return value;
  }) as [number, number, number];
  const data: Record<string, { t: number; v: number }[]> = {};
  for (const [name, swing] of [
    ["temperature", 6],
    ["humidity", 20],
  ] as const) {
    const reading = Number(record.statuses.get(name)?.value ?? Number.NaN);
    if (Number.isNaN(reading)) continue;
    data[name] = Array.from({ length: points }, (_, index) => {
      const t = Math.round((start + ((end - start) * (index + 1)) / points) * 1000);
      return { t, v: past(home.clock.now(), t, reading, swing) };
    });
  }
  return { resource: { data } };
}

export const graphRoutes: Route[] = [{ method: "GET", path: "my/graphs/:id", handle: graph }];
