import { Normalise } from "@/records/normalise";
import type { ListBody, NotificationSection, ServerNotification } from "@/records/types";
import { getObjectById } from "./lookups";
import * as objectService from "./objectService";
import { codeOf, succeeded } from "./results";

export interface NotificationHistory {
  errCode: number;
  data?: { list: ServerNotification[]; sections: NotificationSection[] };
}

/** What the server has notified the user of so far. */
export async function getNotifications(): Promise<NotificationHistory> {
  const result = await objectService.get<ListBody<ServerNotification>>("notifications");
  if (!succeeded(result)) return { errCode: codeOf(result) };
  const content = result.res?.data?.content ?? [];
  return {
    errCode: 200,
    data: Normalise.normaliseNotifications(
      content.map(({ resource }) => resource),
      (id) => getObjectById(id)?.name,
    ),
  };
}
