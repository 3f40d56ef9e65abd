import type { SettingsProps } from "@/device/contract";
import { useStep } from "@/shell/navigation/useStep";
import { AddMotorStack } from "../installation/AddMotorStack";
import { SettingsMotorStack } from "./SettingsMotorStack";

/**
 * For a gate without Wi-Fi. The card's button passes a step, which resumes the installation; its gear opens the
 * settings.
 */
export function GateToConnectSettings(gate: SettingsProps) {
  const { params } = useStep<"ProductSettings">();
  return params.screen ? <AddMotorStack {...gate} /> : <SettingsMotorStack {...gate} unconnectedBleDevice />;
}
