import { notifications } from "@/platform/notifications";
import { endAssistance } from "@/shell/assistanceConsent";
import { appState } from "@/store/appStore";
import { type NotificationPA, notificationData } from "../payload";
import type { PushKindHandler } from "../pushKinds";
import { addMessageNotification } from "../pushMessages";
import { answerButtons, answerCategory } from "./answerButtons";

const channel = { id: "sav", name: "sav Channel" };
const REQUEST_TIME = 30_000;

/** Only a request can be answered. The other messages tell that it was withdrawn, or that the work is done. */
const isRequest = ({ state = "CREATED" }: NotificationPA) => state === "CREATED";

/** The customer service asks for access to the account, or tells that the access is no longer needed. */
export const assistanceKind: PushKindHandler = {
  async initCategories() {
    await notifications.setCategories([answerCategory(channel.id)]);
    await notifications.createChannel(channel);
  },

  filter(payload) {
    if (!isRequest(payload)) endAssistance();
    return payload;
  },

  async buildLocalNotification(payload) {
    const shown = {
      // The news that a request was withdrawn takes the request's place.
      id: channel.id,
      channel,
      title: payload.title || "no title",
      body: payload.body || "no body",
      data: notificationData(payload, ["channel_id", "state", "object", "objectId", "image", "sentTime"]),
    };
    if (!isRequest(payload)) {
      // If the app still shows the request, this message replaces it: the user would otherwise open an access that
      // nobody wants any more.
      if (appState().notificationPush.sav) await addMessageNotification(payload);
      else await endAssistance();
      return shown;
    }
    return {
      ...shown,
      timeoutAfter: REQUEST_TIME,
      showChronometer: true,
      actions: answerButtons("SAV", payload),
    };
  },

  /** Accepting opens the app, which asks for the consent itself: a press by mistake gives nobody access. */
  async onPressed(actionId, payload) {
    if (actionId === "SAV" || actionId === "accept") await addMessageNotification(payload);
  },
};
