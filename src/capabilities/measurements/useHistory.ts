import { useEffect, useState } from "react";
import { Api } from "@/cloud/Api";
import { succeeded } from "@/cloud/results";
import type { RecordId } from "@/records/types";
import { useAppSelector } from "@/store/hooks";
import type { Range } from "./axes";
import { readSeries, type Series } from "./points";

/** What a device has measured in a range, by status. */
export type History = Series | "loading" | "failed";

interface Reading {
  history: Series | "failed";
  /** The refresh of the app that it belongs to. */
  refresh: number;
}

/**
 * A device's own measurements. A range that was read stays as it is until the app is refreshed, and then until the new
 * curve is there.
 */
export function useHistory(objectId: RecordId, range: Range, isWanted: boolean) {
  const refresh = useAppSelector(({ app }) => app.refreshes);
  const [readings, setReadings] = useState<Partial<Record<Range, Reading>>>({});
  const reading = readings[range];
  const isDue = isWanted && reading?.refresh !== refresh;

  useEffect(() => {
    if (!isDue) return;
    let isLatest = true;
    Api.getGraphs(objectId, range).then((result) => {
      if (!isLatest) return;
      setReadings((known) => {
        const history = succeeded(result) ? readSeries(result.res) : (known[range]?.history ?? "failed");
        return { ...known, [range]: { history, refresh } };
      });
    });
    return () => {
      isLatest = false;
    };
  }, [objectId, range, refresh, isDue]);

  return {
    history: reading?.history ?? "loading",
    readAgain: () => setReadings((known) => ({ ...known, [range]: undefined })),
  };
}
