import { useEffect, useEffectEvent } from "react";
import { NavigationService } from "@/shell/navigation/NavigationService";
import { deleteNotificationPush } from "@/store/actions";
import { useAppDispatch } from "@/store/hooks";
import type { PushEntry } from "@/store/state";

interface DeviceParams {
  itemId?: unknown;
  id?: unknown;
  params?: DeviceParams;
}

/** The device that a page is about. */
const deviceOf = ({ itemId, id, params }: DeviceParams = {}): unknown =>
  itemId ?? id ?? (params && deviceOf(params));

/** Puts alerts away once the user opens a page of their device: they would lie over what helps. */
export function usePutAway(alerts: readonly PushEntry[]) {
  const dispatch = useAppDispatch();
  const putAway = useEffectEvent((params: object | undefined) => {
    const device = Number(deviceOf(params));
    for (const { message, timestamp } of alerts) {
      if (Number(message.objectId) === device) dispatch(deleteNotificationPush(timestamp));
    }
  });
  const hasAlerts = alerts.length > 0;
  useEffect(() => (hasAlerts ? NavigationService.subscribeToPages(putAway) : undefined), [hasAlerts]);
}
