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
  "ringsUntil",
];

/** How the phone itself shows who rings. */
export function ringNotification(call: CallPayload): LocalNotification {
  const timeoutAfter = patienceOf(call);
  const ring = { ...call, channel_id: "vdp", ringsUntil: Date.now() + timeoutAfter } as NotificationPA;
  return {
    id: ringNotificationId(call),
    channel: ringChannel,
    categoryId: "vdp",
    title: i18n.t("qrbasic:NOTIFICATION_RINGING_TITLE"),
    body: i18n.t("qrbasic:NOTIFICATION_RINGING_BODY"),
    data: notificationData(ring, CALL_FIELDS),
    picture: ring.picture,
    actions: answerButtons("VDP", ring),
    fullScreenComponent: "custom",
    timeoutAfter,
  };
}
