import { useStore } from "react-redux";
import { refreshObjectAction } from "@/cloud/loading/loadingQueue";
import { succeeded } from "@/cloud/results";
import type { AppStore } from "@/store/types";
import type { ActionFields, ObjectView } from "../useObject";

export type Command = (action: string, fields?: ActionFields) => Promise<boolean>;

/**
 * Commands for widgets that show an outcome before the device reports it. When one fails, the device is read again,
 * so that the widget shows what is.
 */
export function useCommand({ execute, objectDatas, firstItem }: ObjectView): Command {
  const store = useStore() as AppStore;
  return async (action, fields) => {
    const isTaken = succeeded(await execute(action, fields));
    if (isTaken) return true;
    for (const record of [objectDatas, firstItem]) if (record) refreshObjectAction(record.id, store);
    return false;
  };
}
