import type { RecordId } from "@/records/types";
import { listenToReports } from "../loading/arrivals";
import type { IsSign } from "./sendOnce";

/** Waits until a device reports what is awaited, or until `stop` is called. */
export function awaitReport(id: RecordId, isAwaited: IsSign) {
  let stop = () => {};
  const heard = new Promise<void>((resolve) => {
    stop = listenToReports((device, name, value) => {
      if (device === id && isAwaited(name, value)) resolve();
    });
  });
  return { heard, stop };
}
