import { createStackNavigator } from "@react-navigation/stack";
import { returnToOpenScreen } from "@/shell/navigation/returnToOpenScreen";
import type { Routes } from "@/shell/navigation/routes";
import { screenLayout } from "@/shell/navigation/screenLayout";
import { stackOptions } from "@/shell/navigation/stackOptions";
import { DraftsProvider } from "../forms/drafts";
import { TesterOptionsScreen } from "../general/testerOptions/TesterOptionsScreen";
import { ProfileScreen } from "../profile";
import { AccountHome } from "./AccountHome";
import { ClientServiceScreen } from "./clientService/ClientServiceScreen";
import { type AccountStackProps, commonPages } from "./commonPages";
import { GoogleHomeScreen } from "./googleHome/GoogleHomeScreen";

const Stack = createStackNavigator<Routes>();

/** The account's pages. The menu opens some of them directly, without the account's home below them. */
export function AccountStack(props: AccountStackProps) {
  return (
    <DraftsProvider>
      <Stack.Navigator
        screenOptions={stackOptions}
        screenLayout={screenLayout}
        UNSTABLE_router={returnToOpenScreen}
      >
        <Stack.Screen name="AccountHome" component={AccountHome} />
        <Stack.Screen name="Profile" component={ProfileScreen} />
        <Stack.Screen name="TesterOptions" component={TesterOptionsScreen} />
        <Stack.Screen name="GoogleHomeParameters" component={GoogleHomeScreen} />
        <Stack.Screen name="ClientService" component={ClientServiceScreen} />
        {commonPages(Stack, props)}
      </Stack.Navigator>
    </DraftsProvider>
  );
}
