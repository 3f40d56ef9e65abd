import { useEffect } from "react";
import { Api } from "@/cloud/Api";
import type { AnyId } from "@/records/types";
import { appStore } from "@/store/appStore";
import { useAppSelector } from "@/store/hooks";
import { getObjectById } from "@/store/selectors";

/** The record of a device, loaded when the app was started for the call alone. */
export function useLoadedRecord(id: AnyId | undefined) {
  const record = useAppSelector((state) => getObjectById(state, id));
  const isMissing = id !== undefined && !record;
  useEffect(() => {
    if (isMissing) Api.addObjectAction(id, appStore().dispatch);
  }, [id, isMissing]);
  return record;
}
