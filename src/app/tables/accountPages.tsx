import type { ComponentType } from "react";
import { AccountStack, LegacyAccountStack } from "@/features/accounts/pages";
import { WeatherWizard } from "@/features/addProduct/pages";
import { PortalWebView } from "@/features/doorBell/pages";
import { VdpArchiveHomeScreen, VdpArchivePlayerScreen } from "@/features/doorPhone/pages";

/** What the account shows of devices, by route. */
const devicePages: Readonly<Record<string, ComponentType>> = {
  AddWeather: WeatherWizard,
  DeviceGallery: VdpArchiveHomeScreen,
  VdpArchivePlayer: VdpArchivePlayerScreen,
  PaymentPortal: PortalWebView,
};

export const AccountArea = () => <AccountStack devicePages={devicePages} />;
export const LegacyAccountArea = () => <LegacyAccountStack devicePages={devicePages} />;
