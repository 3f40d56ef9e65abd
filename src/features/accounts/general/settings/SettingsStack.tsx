import { createStackNavigator } from "@react-navigation/stack";
import { returnToOpenScreen } from "@/shell/navigation/returnToOpenScreen";
import type { Routes } from "@/shell/navigation/routes";
import { screenLayout } from "@/shell/navigation/screenLayout";
import { stackOptions } from "@/shell/navigation/stackOptions";
import { UpdatePasswordScreen } from "../../profile";
import { UdpAuditHomeScreen } from "../udpAudit/UdpAuditHomeScreen";
import { ChangeWifiAccessPointScreen } from "./ChangeWifiAccessPointScreen";
import { SettingsScreen } from "./SettingsScreen";

const Stack = createStackNavigator<Routes>();

export function SettingsStack() {
  return (
    <Stack.Navigator
      screenOptions={stackOptions}
      screenLayout={screenLayout}
      UNSTABLE_router={returnToOpenScreen}
    >
      <Stack.Screen name="SettingsHome" component={SettingsScreen} />
      <Stack.Screen name="WifiAccessPoint" component={ChangeWifiAccessPointScreen} />
      <Stack.Screen name="UdpAudit" component={UdpAuditHomeScreen} />
      <Stack.Screen name="UpdatePassword" component={UpdatePasswordScreen} />
    </Stack.Navigator>
  );
}
