import { createStackNavigator } from "@react-navigation/stack";
import { returnToOpenScreen } from "@/app/navigators/returnToOpenScreen";
import { stackOptions } from "@/app/navigators/stackOptions";
import { WeatherWizard } from "@/features/addProduct";
import { HelpScreen } from "../pages/help/HelpScreen";
import { HotlineScreen } from "../pages/help/HotlineScreen";
import { LegalScreen } from "../pages/help/LegalScreen";
import { ChangeWifiAccessPointScreen } from "../pages/settings/ChangeWifiAccessPointScreen";
import { TesterOptionsScreen } from "../pages/testerOptions/TesterOptionsScreen";
import { ProfileScreen, UpdatePasswordScreen } from "../profile";
import { AccountHome } from "./AccountHome";
import { ClientServiceScreen } from "./clientService/ClientServiceScreen";
import { GoogleHomeScreen } from "./googleHome/GoogleHomeScreen";
import { PushNotificationClientsScreen } from "./phones/PushNotificationClientsScreen";

const Stack = createStackNavigator();

/** The account's pages. The menu opens each of them by name, without the account's home below it. */
export function AccountStack() {
  return (
    <Stack.Navigator screenOptions={stackOptions} UNSTABLE_router={returnToOpenScreen}>
      <Stack.Screen name="AccountHome" component={AccountHome} />
      <Stack.Screen name="ChangePassword" component={UpdatePasswordScreen} />
      <Stack.Screen name="Profile" component={ProfileScreen} />
      <Stack.Screen name="AddWeather" component={WeatherWizard} />
      <Stack.Screen name="TesterOptions" component={TesterOptionsScreen} />
      <Stack.Screen name="WifiSettings" component={ChangeWifiAccessPointScreen} />
      <Stack.Screen name="PushNotificationClients" component={PushNotificationClientsScreen} />
      <Stack.Screen name="Help" component={HelpScreen} />
      <Stack.Screen name="GoogleHomeParameters" component={GoogleHomeScreen} />
      <Stack.Screen name="ClientService" component={ClientServiceScreen} />
      <Stack.Screen name="Hotline" component={HotlineScreen} />
      <Stack.Screen name="Legal" component={LegalScreen} />
    </Stack.Navigator>
  );
}
