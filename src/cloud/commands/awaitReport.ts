import type { RecordId } from "@/records/types";
import { listenToReports } from "../loading/arrivals";
import type { IsSign } from "./sendOnce";

/** Waits for the first report of a device that is looked for, until it is stopped. */
export function awaitReport(id: RecordId, isAwaited: IsSign) {
  let stop = () => {};
  const heard = new Promise<void>((resolve) => {
    stop = listenToReports((device, name, value) => {
      if (device === id && isAwaited(name, value)) resolve();
    });
  });
  return { heard, stop };
}
