import { createStackNavigator } from "@react-navigation/stack";
import { returnToOpenScreen } from "@/app/navigators/returnToOpenScreen";
import { stackOptions } from "@/app/navigators/stackOptions";
import { NotificationsScreen } from "@/features/alerts";
import { DeviceCardScreen } from "./details/DeviceCardScreen";
import { GetDetailsComponent, getDetailsLevel3Component } from "./details/GetDetailsComponent";
import { ProductsScreen } from "./list/ProductsScreen";
import { getSettingsComponent } from "./settings/getSettingsComponent";

const Stack = createStackNavigator();

/** Every screen that is reached from the dashboard. */
export function ProductStack() {
  return (
    <Stack.Navigator screenOptions={stackOptions} UNSTABLE_router={returnToOpenScreen}>
      <Stack.Screen name="productsScreen" component={ProductsScreen} />
      <Stack.Screen name="ProductDetails" component={GetDetailsComponent} />
      <Stack.Screen name="ProductSchedule" component={DeviceCardScreen} />
      <Stack.Screen name="ProductDelay" component={DeviceCardScreen} />
      <Stack.Screen name="ProductProgram" component={DeviceCardScreen} />
      <Stack.Screen name="ProductProgramDay" component={DeviceCardScreen} />
      <Stack.Screen name="ProductSettings">{getSettingsComponent}</Stack.Screen>
      <Stack.Screen name="ProductLevel3">{getDetailsLevel3Component}</Stack.Screen>
      <Stack.Screen name="ThermostatComponentUpdateInAll" component={DeviceCardScreen} />
      <Stack.Screen name="ThermostatSchedule" component={DeviceCardScreen} />
      <Stack.Screen name="Notifications" component={NotificationsScreen} initialParams={{ header: "back" }} />
      <Stack.Screen name="VdpArchiveHome" component={DeviceCardScreen} />
      <Stack.Screen name="VdpSettings" component={DeviceCardScreen} />
      <Stack.Screen name="VdpArchivePlayer" component={DeviceCardScreen} />
    </Stack.Navigator>
  );
}
