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
  // A moving gate can be stopped whatever its board reports, except without Wi-Fi, when the board hears nothing.
  const isShown = !Obstacle || (gate.isUnderWay && view !== "wifiNotSet");
  return (
    <>
      {isShown && <GateControl uObject={uObject} gate={gate} canBeDriven={!Obstacle} />}
      {Obstacle && <Obstacle {...props} />}
    </>
  );
}

/** The layer over the card of a gate that is out of reach. It is empty, because `GateControl` veils itself. */
export function Motor_1_WidgetView_disconnected() {
  return null;
}
