import { bluetooth } from "@/platform/bluetooth";
import { callActivity } from "@/platform/callActivity";
import { Hold } from "@/ui";
import { GateMotion } from "./GateMotion";
import { openOrders } from "./openOrders";

/** Held while a gate may be moving and no page says so. */
export const unseenGate = new Hold();

/** Shared by all wizards: a gate is still stopped after the wizard that moved it was left. */
export const appMotion = new GateMotion(bluetooth, {
  onUnseen: () => unseenGate.take(),
  wait: callActivity.wait,
  memory: openOrders,
});
