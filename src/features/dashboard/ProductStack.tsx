import { createStackNavigator } from "@react-navigation/stack";
import { DeviceCardScreen } from "./details/DeviceCardScreen";
import { ProductsScreen } from "./list/ProductsScreen";

const Stack = createStackNavigator();

const devicePages = [
  "ProductDetails",
  "ProductSchedule",
  "ProductDelay",
  "ProductProgram",
  "ProductProgramDay",
  "ProductSettings",
  "ProductLevel3",
  "ThermostatComponentUpdateInAll",
  "ThermostatSchedule",
  "VdpArchiveHome",
  "VdpSettings",
  "VdpArchivePlayer",
];

/** Every screen that is reached from the dashboard. */
export function ProductStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, animation: "slide_from_right" }}>
      <Stack.Screen name="productsScreen" component={ProductsScreen} />
      {devicePages.map((name) => (
        <Stack.Screen key={name} name={name} component={DeviceCardScreen as never} />
      ))}
    </Stack.Navigator>
  );
}
