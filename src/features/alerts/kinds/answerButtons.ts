import { i18n } from "@/i18n";
import type { NotificationAction, NotificationCategory } from "@/platform/notifications/types";
import { type NotificationPA, notificationData } from "../payload";

const accept = () => i18n.t("doorkeeper:CALL_ACCEPT");
const refuse = () => i18n.t("doorkeeper:CALL_DECLINE");

/** The buttons of a notification that waits for an answer. On iOS, they belong to a category of notifications. */
export const answerCategory = (id: string): NotificationCategory => ({
  id,
  actions: [
    { id: "accept", title: accept(), launchesApp: true },
    { id: "decline", title: refuse() },
  ],
});

/** The same for Android, where each notification brings its own buttons. */
export const answerButtons = (acceptId: string, payload: NotificationPA): NotificationAction[] => [
  { id: "deny", title: refuse() },
  {
    id: acceptId,
    title: accept(),
    launchesApp: true,
    data: notificationData(payload, ["object", "objectId"]),
  },
];
