import { useEffect, useState } from "react";
import { Api } from "@/cloud/Api";
import { succeeded } from "@/cloud/results";
import type { RecordId } from "@/records/types";
import { useAppSelector } from "@/store/hooks";
import type { Range } from "./axes";
import { readSeries, type Series } from "./points";

interface Reading {
  /** What was read last, by status. */
  series?: Series;
  isFailed: boolean;
  /** The value of `app.refreshes` when this was read. Missing if it has to be read again. */
  refresh?: number;
}

const NOT_READ: Reading = { isFailed: false };

/**
 * Returns a device's own measurements. Each range is read once, and again after a refresh of the app; until the new
 * curve is there, the old one stays.
 */
export function useHistory(objectId: RecordId, range: Range, isWanted: boolean) {
  const refresh = useAppSelector(({ app }) => app.refreshes);
  const [readings, setReadings] = useState<Partial<Record<Range, Reading>>>({});
  const { series, isFailed, refresh: shown } = readings[range] ?? NOT_READ;
  const isDue = isWanted && shown !== refresh;

  useEffect(() => {
    if (!isDue) return;
    let isLatest = true;
    Api.getGraphs(objectId, range).then((result) => {
      if (!isLatest) return;
      const isFailed = !succeeded(result);
      setReadings((known) => {
        const series = isFailed ? known[range]?.series : readSeries(result.res);
        return { ...known, [range]: { series, isFailed, refresh } };
      });
    });
    return () => {
      isLatest = false;
    };
  }, [objectId, range, refresh, isDue]);

  return {
    series,
    isFailed,
    readAgain: () => setReadings((known) => ({ ...known, [range]: { series, isFailed: false } })),
  };
}
