import { useState } from "react";
import { isBrokenOff } from "@/capabilities/boards";
import type { SettingsProps } from "@/device/contract";
import { useObject } from "@/device/useObject";
import { useStep } from "@/shell/navigation/useStep";
import { AddMotorStack } from "../installation/AddMotorStack";
import { SettingsMotorStack } from "./SettingsMotorStack";

/** Behind the gear of a gate without Wi-Fi: its settings, or its installation as long as that has something left to do. */
export function GateToConnectSettings(gate: SettingsProps) {
  const { params } = useStep<"ProductSettings">();
  const { objectDatas: record } = useObject(gate.itemId ?? -1);
  // Its card names the step with which the installation goes on, and whoever has begun it stays there to its end.
  const [isInstalling] = useState(() => Boolean(params.screen) || !record || isBrokenOff(record));
  return isInstalling ? <AddMotorStack {...gate} /> : <SettingsMotorStack {...gate} unconnectedBleDevice />;
}
