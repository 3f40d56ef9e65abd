import { createStackNavigator } from "@react-navigation/stack";
import type { Routes } from "@/shell/navigation/routes";
import { screenLayout } from "@/shell/navigation/screenLayout";
import { stackOptions } from "@/shell/navigation/stackOptions";
import { DoorKeeperReadQRCodeScreen } from "./DoorKeeperReadQRCodeScreen";
import { DoorKeeperSimpleRegisterScreen } from "./DoorKeeperSimpleRegisterScreen";
import { DoorKeeperWizardStartScreen } from "./DoorKeeperWizardStartScreen";

const Stack = createStackNavigator<Routes>();

/** Adds a door phone whose console has joined the Wi-Fi by itself and shows its code. */
export function AddDoorKeeperStack() {
  return (
    <Stack.Navigator screenOptions={stackOptions} screenLayout={screenLayout}>
      <Stack.Screen name="AddDoorKeeperStart" component={DoorKeeperWizardStartScreen} />
      <Stack.Screen name="AddDoorKeeperReadQRCode" component={DoorKeeperReadQRCodeScreen} />
      <Stack.Screen name="AddDoorKeeperRegister" component={DoorKeeperSimpleRegisterScreen} />
    </Stack.Navigator>
  );
}
