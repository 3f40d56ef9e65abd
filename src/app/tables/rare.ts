import type { FunctionComponent } from "react";
import { schedulingAims } from "@/capabilities/scheduling/pages";
import type { AimKind } from "@/cloud/aims/types";
import { settingAim } from "@/cloud/commands/settingAim";
import { handOverAim } from "@/device/heat/handOver";
import { heatAim } from "@/device/heat/heat";
import { leftPlans } from "@/device/tasks/leftPlans";
import { regulationAims } from "@/features/regulation/pages";
import { thermostatAims } from "@/features/thermostat/pages";

/**
 * What a household opens rarely, in one script of its own: browsers load it a few seconds after the start. Tables
 * name these pages by `lazy("Name")`.
 */
export { moveLostPlans, ProductDelayScreen, ProductScheduleScreen } from "@/capabilities/scheduling/pages";
export * from "@/features/accounts/pages";
export { AddGroupStack } from "@/features/addProduct/pages";
export * from "@/features/alerts/pages";
export * from "@/features/doorBell/pages";
export * from "@/features/doorPhone/pages";
export * from "@/features/gateModule/pages";
export * from "@/features/gateMotor/pages";
export * from "@/features/heating/pages";
export * from "@/features/homeGateway/pages";
export * from "@/features/lights/pages";
export * from "@/features/plugs/pages";
export * from "@/features/probes/pages";
export * from "@/features/regulation/pages";
export * from "@/features/shutters/pages";
export * from "@/features/thermostat/pages";
export * from "@/features/weather/pages";
export { AccountArea, LegacyAccountArea } from "./accountPages";
export { AddProductArea } from "./wizards";

/** All kinds of aims. They are pursued until the cloud holds them, even after a restart of the app. */
export const aimKinds: AimKind[] = [
  settingAim,
  heatAim,
  handOverAim,
  leftPlans,
  ...schedulingAims,
  ...thermostatAims,
  ...regulationAims,
];

// Not in a release.
export const GalleryScreen: FunctionComponent =
  process.env.EXPO_PUBLIC_GALLERY === "1" ? require("../gallery/pages").GalleryScreen : () => null;
export const PlainListScreen: FunctionComponent =
  process.env.EXPO_PUBLIC_GALLERY === "1" ? require("../gallery/pages").PlainListScreen : () => null;
