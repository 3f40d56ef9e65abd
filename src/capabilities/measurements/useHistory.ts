import { useEffect, useState } from "react";
import { Api } from "@/cloud/Api";
import { succeeded } from "@/cloud/results";
import type { RecordId } from "@/records/types";
import type { Range } from "./axes";
import { readSeries, type Series } from "./points";

/** What a device has measured in a range, by status. */
export type History = Series | "loading" | "failed";

/** A device's own measurements. A range that was read stays as it is as long as the page is open. */
export function useHistory(objectId: RecordId, range: Range, isWanted: boolean) {
  const [histories, setHistories] = useState<Partial<Record<Range, History>>>({});
  const history = histories[range];

  useEffect(() => {
    if (!isWanted || history) return;
    const keep = (read: History) => setHistories((known) => ({ ...known, [range]: read }));
    keep("loading");
    Api.getGraphs(objectId, range).then((result) =>
      keep(succeeded(result) ? readSeries(result.res) : "failed"),
    );
  }, [objectId, range, isWanted, history]);

  return {
    history: history ?? "loading",
    readAgain: () => setHistories((known) => ({ ...known, [range]: undefined })),
  };
}
