import type { SettingsProps } from "@/device/contract";
import { WizardStack } from "@/shell/navigation/WizardStack";
import { AddOrbelleStack } from "../installation/AddOrbelleStack";
import { OrbelleParameters } from "./OrbelleParameters";
import { SettingsOrbelleBleStack } from "./wifi/SettingsOrbelleBleStack";

/** The settings of an installed home gateway. */
export function SettingsOrbelleStack(gateway: SettingsProps) {
  return (
    <WizardStack
      routes={{
        AddOrbelleSettingsHome: { component: OrbelleParameters, params: gateway },
        AddOrbelleAdvancedParameters: { component: SettingsOrbelleBleStack, params: gateway },
        AddORBELLE: { component: AddOrbelleStack, params: gateway },
      }}
    />
  );
}
