import { i18n } from "@/i18n";
import { motorErrorMessageKey } from "@/i18n/motor";
import { notifications } from "@/platform/notifications";
import { openProductDetails } from "@/shell/navigation/openProductDetails";
import { setMotorNotificationsHistory, setNotificationFromBackground } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { cloudNow } from "@/timing";
import { type NotificationPA, notificationData } from "../payload";
import type { PushKindHandler } from "../pushKinds";
import { FaultWatch } from "./FaultWatch";
import { mergeFaults } from "./mergeFaults";

const channel = { id: "motor", name: "Motor Channel" };
const IGNORED_FAULTS = [14, 15];
/** The `gate_mode` of a gate that closes by itself. */
const AUTOMATIC = 1;

function remember({ errorId, objectId }: NotificationPA) {
  const entry = { errorId: String(errorId), itemId: Number(objectId), date: cloudNow() };
  appStore().dispatch(setMotorNotificationsHistory(entry));
}

const closesByItself = ({ objectId }: NotificationPA) =>
  Number(getObjectById(appState(), objectId)?.statusDictionary.gate_mode) === AUTOMATIC;

/** Faults of gate motors. */
export const gateFaultKind: PushKindHandler = {
  async initCategories() {
    await notifications.setCategories([
      {
        id: channel.id,
        actions: [
          { id: "accept", title: i18n.t("motor:PN_ERROR_MORE_BUTTON"), launchesApp: true },
          { id: "decline", title: i18n.t("motor:PN_ERROR_OK_BUTTON") },
        ],
      },
    ]);
    await notifications.createChannel(channel);
  },

  async filter(payload) {
    if (IGNORED_FAULTS.includes(Number(payload.errorId))) return false;
    if (!closesByItself(payload)) {
      remember(payload);
      return payload;
    }
    const errorId = await mergeFaults(payload, () => remember(payload));
    return errorId === undefined ? false : { ...payload, errorId };
  },

  Watch: FaultWatch,

  async buildLocalNotification(payload) {
    const { message } = motorErrorMessageKey(payload.errorId || "UNKNOWN");
    const data = notificationData(payload, ["channel_id", "objectId", "object", "errorId"]);
    return {
      channel,
      title: payload.title || "no title",
      body: i18n.t([...message, "motor:ERROR_UNKNOWN"]),
      picture: payload.picture,
      data,
      actions: [
        { id: "cancel", title: i18n.t("motor:PN_ERROR_OK_BUTTON") },
        { id: "more", title: i18n.t("motor:PN_ERROR_MORE_BUTTON"), launchesApp: true, data },
      ],
    };
  },

  onPressed(actionId, payload) {
    if (actionId === "more" || actionId === "accept") {
      appStore().dispatch(setNotificationFromBackground({ ...payload, categoryId: channel.id }));
    }
  },

  execute({ objectId, errorId }) {
    // Not always a number: a fault may come with its cause ("61+11").
    const params = { itemId: objectId, errorId: /^[1-9]/.test(String(errorId)) ? errorId : undefined };
    openProductDetails({ typeName: "BorvaneError", params });
  },
};
