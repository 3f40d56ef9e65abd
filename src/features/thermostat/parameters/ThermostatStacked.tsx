import { createStackNavigator } from "@react-navigation/stack";
import { BleWizardContextProvider, WifiSetupPageScreen } from "@/capabilities/boards/pages";
import type { SettingsProps } from "@/device/contract";
import type { Routes } from "@/shell/navigation/routes";
import { screenLayout } from "@/shell/navigation/screenLayout";
import { stackOptions } from "@/shell/navigation/stackOptions";
import { ThermostatParameters } from "./ThermostatParameters";

const Stack = createStackNavigator<Routes>();

const ThermostatWifiStacked = () => (
  <BleWizardContextProvider words="thermostat">
    <WifiSetupPageScreen />
  </BleWizardContextProvider>
);

/** The settings of a thermostat. */
export function ThermostatStacked({ itemId }: SettingsProps) {
  return (
    <Stack.Navigator screenOptions={stackOptions} screenLayout={screenLayout}>
      <Stack.Screen name="ThermostatParameters" component={ThermostatParameters} initialParams={{ itemId }} />
      <Stack.Screen
        name="ThermostatWifiParameters"
        component={ThermostatWifiStacked}
        initialParams={{ itemId, deviceRef: "SVO-482342" }}
      />
    </Stack.Navigator>
  );
}
