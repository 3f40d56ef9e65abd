import type { RecordId } from "@/records/types";
import { listenToReports } from "../loading/arrivals";
import type { IsSign } from "./sendOnce";

/** `heard` resolves once the device has reported what is awaited. The caller has to call `stop` in the end. */
export function awaitReport(id: RecordId, isAwaited: IsSign) {
  let stop = () => {};
  const heard = new Promise<void>((resolve) => {
    stop = listenToReports((device, name, value) => {
      if (device === id && isAwaited(name, value)) resolve();
    });
  });
  return { heard, stop };
}
