import { createStackNavigator } from "@react-navigation/stack";
import { stackOptions } from "@/app/navigators/stackOptions";
import { HelpScreen } from "../../pages/help/HelpScreen";
import { HotlineScreen } from "../../pages/help/HotlineScreen";
import { LegalScreen } from "../../pages/help/LegalScreen";
import { ChangeWifiAccessPointScreen } from "../../pages/settings/ChangeWifiAccessPointScreen";
import { UpdatePasswordScreen } from "../../profile";
import { PushNotificationClientsScreen } from "../phones/PushNotificationClientsScreen";
import { AccountHome } from "./AccountHome";

const Stack = createStackNavigator();

/** The account area as it was before it moved into the home's tabs. */
export function AccountStack() {
  return (
    <Stack.Navigator screenOptions={stackOptions}>
      <Stack.Screen name="AccountHome" component={AccountHome} />
      <Stack.Screen name="ChangePassword" component={UpdatePasswordScreen} />
      <Stack.Screen name="WifiSettings" component={ChangeWifiAccessPointScreen} />
      <Stack.Screen name="PushNotificationClients" component={PushNotificationClientsScreen} />
      <Stack.Screen name="Help" component={HelpScreen} />
      <Stack.Screen name="Hotline" component={HotlineScreen} />
      <Stack.Screen name="Legal" component={LegalScreen} />
    </Stack.Navigator>
  );
}
