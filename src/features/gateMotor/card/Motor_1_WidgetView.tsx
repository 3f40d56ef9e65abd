import type { ComponentType } from "react";
import type { WidgetProps } from "@/device/contract";
import { GateControl } from "./GateControl";
import { chooseView, type GateView } from "./gateRules";
import { AutoLearnNeededCard, RanTooLongCard, WifiNotSetCard } from "./setUpCards";

const views: Record<GateView, ComponentType<WidgetProps>> = {
  wifiNotSet: WifiNotSetCard,
  ranTooLong: RanTooLongCard,
  autoLearnNeeded: AutoLearnNeededCard,
  control: GateControl,
};

/** The card of a gate motor. */
export function Motor_1_WidgetView(props: WidgetProps) {
  const View = views[chooseView(props.uObject.statuses)];
  return <View {...props} />;
}

/** The widget veils itself, so the card has nothing to add. */
export function Motor_1_WidgetView_disconnected() {
  return null;
}
