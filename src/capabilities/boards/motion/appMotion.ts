import { i18n } from "@/i18n";
import { bluetooth } from "@/platform/bluetooth";
import { callActivity } from "@/platform/callActivity";
import { showToast } from "@/platform/toasts";
import { GateMotion } from "./GateMotion";
import { openOrders } from "./openOrders";

/** The one of the app: what a wizard moved is stopped when the wizard has long been left. */
export const appMotion = new GateMotion(bluetooth, {
  onUnseen: () => showToast(i18n.t("motor:GATE_MAY_MOVE_NOTICE"), { duration: 10_000 }),
  wait: callActivity.wait,
  memory: openOrders,
});
