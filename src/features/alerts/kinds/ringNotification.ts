import type { CallPayload } from "@/capabilities/doorCalls";
import { i18n } from "@/i18n";
import { notifications } from "@/platform/notifications";
import type { LocalNotification } from "@/platform/notifications/types";
import { type NotificationPA, notificationData } from "../payload";
import { answerButtons } from "./answerButtons";
import { patienceOf, ringNotificationId } from "./rings";

const RING_CHANNEL = "fullscreen";

/** What the notification of a door keeps of its message. */
export const CALL_FIELDS = [
  "channel_id",
  "objectId",
  "object",
  "reason",
  "ice",
  "tag",
  "picture",
  "sentTime",
];

export const createFullScreenVDPChannel = () =>
  notifications.createChannel({ id: RING_CHANNEL, name: "full screen" });

/** How the phone itself shows who rings. */
export async function ringNotification(call: CallPayload): Promise<LocalNotification> {
  const ring = call as NotificationPA;
  await createFullScreenVDPChannel();
  return {
    id: ringNotificationId(call),
    channelId: RING_CHANNEL,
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
