import { Normalise } from "@/records/normalise";
import type { ListBody, NotificationSection, ServerNotification } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import * as objectService from "./objectService";
import { codeOf, resourcesOf } from "./results";

interface NotificationHistory {
  errCode: number;
  data?: { list: ServerNotification[]; sections: NotificationSection[] };
}

/** What the server has notified the user of so far. */
export async function getNotifications(): Promise<NotificationHistory> {
  const result = await objectService.get<ListBody<ServerNotification>>("notifications");
  const list = resourcesOf(result);
  return {
    errCode: codeOf(result),
    data: list && Normalise.normaliseNotifications(list, (id) => getObjectById(appState(), id)?.name),
  };
}
