import type { SettingsProps } from "@/device/contract";
import { useStep } from "@/shell/navigation/useStep";
import { AddMotorStack } from "../installation/AddMotorStack";
import { SettingsMotorStack } from "./SettingsMotorStack";

/** Settings of a gate without Wi-Fi. Its card's button names the step where the installation goes on; its gear names none. */
export function GateToConnectSettings(gate: SettingsProps) {
  const { params } = useStep<"ProductSettings">();
  return params.screen ? <AddMotorStack {...gate} /> : <SettingsMotorStack {...gate} unconnectedBleDevice />;
}
