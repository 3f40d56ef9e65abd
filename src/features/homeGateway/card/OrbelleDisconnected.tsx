import { isHalfInstalled } from "@/capabilities/boards";
import type { WidgetProps } from "@/device/contract";
import { DefaultDisconnected } from "@/device/page/DisconnectedLayer";

/** Covers the card of a gateway that is out of reach. The card of a gateway without Wi-Fi says so itself. */
export function OrbelleDisconnected({ uObject: { objectDatas: record } }: WidgetProps) {
  return record && isHalfInstalled(record) ? null : <DefaultDisconnected />;
}
