import { Normalise } from "@/records/normalise";
import type { ListBody, NotificationSection, ServerNotification } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import type { RootState } from "@/store/state";
import * as objectService from "./objectService";
import { codeOf, resourcesOf } from "./results";

interface Notifications {
  list: ServerNotification[];
  sections: NotificationSection[];
}

/** Explains notifications with the present names of the home's devices. */
export function explainNotifications(list: ServerNotification[], home: RootState): Notifications {
  const unknown = home.objects.isKnown ? undefined : "";
  return Normalise.normaliseNotifications(list, (id) => getObjectById(home, id)?.name ?? unknown);
}

/** What the cloud has notified the user of so far. */
export async function getNotifications(): Promise<{ errCode: number; data?: Notifications }> {
  const result = await objectService.get<ListBody<ServerNotification>>("notifications");
  const list = resourcesOf(result);
  return { errCode: codeOf(result), data: list && explainNotifications(list, appState()) };
}
