import { createStackNavigator } from "@react-navigation/stack";
import type { SettingsProps } from "@/device/contract";
import type { Routes } from "@/shell/navigation/routes";
import { screenLayout } from "@/shell/navigation/screenLayout";
import { stackOptions } from "@/shell/navigation/stackOptions";
import { CheckoutWebView } from "../subscription/CheckoutWebView";
import { PortalWebView } from "../subscription/PortalWebView";
import { QrCodeVDPSettingsScreen } from "./QrCodeVDPSettingsScreen";
import { QrextraScreen } from "./QrextraScreen";

const Stack = createStackNavigator<Routes>();

/** The settings of a door bell. Its card opens `AddSubscription` directly: going back from there leads to the card. */
export function VDoorBellSettingsStack(props: SettingsProps) {
  return (
    <Stack.Navigator screenOptions={stackOptions} screenLayout={screenLayout}>
      <Stack.Screen name="QrCodeSettingsHome" component={QrCodeVDPSettingsScreen} initialParams={props} />
      <Stack.Screen name="QrextraScreen" component={QrextraScreen} initialParams={props} />
      <Stack.Screen name="Subscription" component={PortalWebView} initialParams={props} />
      <Stack.Screen name="AddSubscription" component={CheckoutWebView} initialParams={props} />
    </Stack.Navigator>
  );
}
