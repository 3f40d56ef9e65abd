import type { createStackNavigator } from "@react-navigation/stack";
import { type Routes, type RouteTable, routeEntries } from "@/shell/navigation/routes";
import { HelpScreen } from "../general/help/HelpScreen";
import { HotlineScreen } from "../general/help/HotlineScreen";
import { LegalScreen } from "../general/help/LegalScreen";
import { ChangeWifiAccessPointScreen } from "../general/settings/ChangeWifiAccessPointScreen";
import { UpdatePasswordScreen } from "../profile";
import { GalleryHome } from "./gallery/GalleryHome";
import { PushNotificationClientsScreen } from "./phones/PushNotificationClientsScreen";

export interface AccountStackProps {
  /** The account's pages about devices, by route. */
  devicePages: RouteTable;
}

/** The pages of both account stacks. A function, because a navigator doesn't accept screens that a component wraps. */
export const commonPages = (
  { Screen }: ReturnType<typeof createStackNavigator<Routes>>,
  { devicePages }: AccountStackProps,
) => (
  <>
    <Screen name="ChangePassword" component={UpdatePasswordScreen} />
    <Screen name="WifiSettings" component={ChangeWifiAccessPointScreen} />
    <Screen name="PushNotificationClients" component={PushNotificationClientsScreen} />
    <Screen name="Help" component={HelpScreen} />
    <Screen name="Hotline" component={HotlineScreen} />
    <Screen name="Legal" component={LegalScreen} />
    <Screen name="GalleryHome" component={GalleryHome} />
    {routeEntries(devicePages).map(([name, component]) => (
      <Screen key={name} name={name} component={component} />
    ))}
  </>
);
