import type { CallPayload } from "@/capabilities/doorCalls";
import { i18n } from "@/i18n";
import type { LocalNotification } from "@/platform/notifications/types";
import { type NotificationPA, notificationData } from "../payload";
import { answerButtons } from "./answerButtons";
import { patienceOf, ringNotificationId } from "./rings";

export const ringChannel = { id: "fullscreen", name: "full screen" };

/** The fields of a door's message that its notification keeps. */
export const CALL_FIELDS = [
  "channel_id",
  "objectId",
  "object",
  "reason",
  "ice",
  "tag",
  "picture",
  "sentTime",
  "isDatedHere",
];

/** How the phone itself shows who rings. */
export function ringNotification(call: CallPayload): LocalNotification {
  const ring = call as NotificationPA;
  return {
    id: ringNotificationId(call),
    channel: ringChannel,
    categoryId: "vdp",
    title: i18n.t("qrbasic:NOTIFICATION_RINGING_TITLE"),
    body: i18n.t("qrbasic:NOTIFICATION_RINGING_BODY"),
    data: notificationData({ ...ring, channel_id: "vdp" }, CALL_FIELDS),
    picture: ring.picture,
    actions: answerButtons("VDP", ring),
    fullScreenComponent: "custom",
    timeoutAfter: patienceOf(call),
  };
}
