import { useEffect } from "react";
import { Api } from "@/cloud/Api";
import type { AnyId } from "@/records/types";
import { appStore } from "@/store/appStore";
import { useAppSelector } from "@/store/hooks";
import { getObjectById } from "@/store/selectors";

/** Returns the record of a device. Loads it if it is missing, as in an app that was started only for the call. */
export function useLoadedRecord(id: AnyId | undefined) {
  const record = useAppSelector((state) => getObjectById(state, id));
  const isMissing = id !== undefined && !record;
  useEffect(() => {
    if (isMissing) Api.addObjectAction(id, appStore().dispatch);
  }, [id, isMissing]);
  return record;
}
