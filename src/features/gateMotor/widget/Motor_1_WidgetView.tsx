import { type ComponentType, useEffect } from "react";
import type { StoredObject } from "@/cloud/types";
import type { WidgetProps } from "@/features/dashboard/registry/types";
import { GateControl } from "./GateControl";
import { chooseView, type GateView } from "./gateRules";
import { AutoLearnNeededCard, RanTooLongCard, WifiNotSetCard } from "./setUpCards";

type MaintainedRecord = StoredObject & { maintenance?: { interventionNeeded?: unknown } };

const views: Record<GateView, ComponentType<WidgetProps>> = {
  wifiNotSet: WifiNotSetCard,
  ranTooLong: RanTooLongCard,
  autoLearnNeeded: AutoLearnNeededCard,
  control: GateControl,
};

/** The card of a gate motor. */
export function Motor_1_WidgetView(props: WidgetProps) {
  const { objectDatas, statuses, updateMaintenance } = props.uObject;
  const interventionNeeded = (objectDatas as MaintainedRecord | undefined)?.maintenance?.interventionNeeded;

  useEffect(() => {
    if (interventionNeeded) updateMaintenance(interventionNeeded);
  }, [interventionNeeded, updateMaintenance]);

  const View = views[chooseView(statuses)];
  return <View {...props} />;
}

/** The widget veils itself, so the card has nothing to add. */
export function Motor_1_WidgetView_disconnected() {
  return null;
}
