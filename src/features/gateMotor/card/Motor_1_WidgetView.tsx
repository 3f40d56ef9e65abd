import type { ComponentType } from "react";
import type { WidgetProps } from "@/device/contract";
import { GateControl } from "./GateControl";
import { chooseView, type GateView } from "./gateRules";
import { AutoLearnNeededCard, RanTooLongCard, WifiNotSetCard } from "./setUpCards";
import { useDrivenGate } from "./useDrivenGate";

const obstacles: Record<Exclude<GateView, "control">, ComponentType<WidgetProps>> = {
  wifiNotSet: WifiNotSetCard,
  ranTooLong: RanTooLongCard,
  autoLearnNeeded: AutoLearnNeededCard,
};

/** The card of a gate motor. */
export function Motor_1_WidgetView(props: WidgetProps) {
  const { uObject } = props;
  const gate = useDrivenGate(uObject);
  const view = chooseView(uObject.statuses);
  const Obstacle = view === "control" ? undefined : obstacles[view];
  // A moving gate can be stopped whatever its board reports, except without Wi-Fi, when it hears nothing.
  const isShown = !Obstacle || (gate.isUnderWay && view !== "wifiNotSet");
  return (
    <>
      {isShown && <GateControl uObject={uObject} gate={gate} canBeDriven={!Obstacle} />}
      {Obstacle && <Obstacle {...props} />}
    </>
  );
}

/** The widget veils itself, so the card has nothing to add. */
export function Motor_1_WidgetView_disconnected() {
  return null;
}
