import { isBrokenOff } from "@/capabilities/boards";
import type { WidgetProps } from "@/device/contract";
import { DefaultDisconnected } from "@/device/page/DisconnectedLayer";

/** Lies over the card of a gateway that is out of reach. One that has no Wi-Fi yet says so itself. */
export function OrbelleDisconnected({ uObject: { objectDatas: record } }: WidgetProps) {
  return record && isBrokenOff(record) ? null : <DefaultDisconnected />;
}
