/*
 * Gives both account stacks the same table of device pages. A route added to the table therefore
 * opens from the current stack and the legacy one alike, while a route that only one of them
 * should have needs a table of its own.
 */
import { AccountStack, LegacyAccountStack } from "@/features/accounts/pages";
import { WeatherWizard } from "@/features/addProduct/pages";
import { PortalWebView } from "@/features/doorBell/pages";
import { VdpArchiveHomeScreen, VdpArchivePlayerScreen } from "@/features/doorPhone/pages";
import type { RouteTable } from "@/shell/navigation/routes";

/** The pages about devices that the account area shows, by route. */
const devicePages: RouteTable = {
  AddWeather: WeatherWizard,
  DeviceGallery: VdpArchiveHomeScreen,
  VdpArchivePlayer: VdpArchivePlayerScreen,
  PaymentPortal: PortalWebView,
};

export const AccountArea = () => <AccountStack devicePages={devicePages} />;
export const LegacyAccountArea = () => <LegacyAccountStack devicePages={devicePages} />;
