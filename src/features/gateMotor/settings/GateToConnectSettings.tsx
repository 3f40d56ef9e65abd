import type { SettingsProps } from "@/device/contract";
import { useStep } from "@/shell/navigation/useStep";
import { AddMotorStack } from "../installation/AddMotorStack";
import { SettingsMotorStack } from "./SettingsMotorStack";

/** Of a gate without Wi-Fi. The button on its card names the step with which its installation goes on, its gear none. */
export function GateToConnectSettings(gate: SettingsProps) {
  const { params } = useStep<"ProductSettings">();
  return params.screen ? <AddMotorStack {...gate} /> : <SettingsMotorStack {...gate} unconnectedBleDevice />;
}
