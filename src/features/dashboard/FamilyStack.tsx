import { createStackNavigator } from "@react-navigation/stack";
import { AppConfig } from "@/config/AppConfig";
import type { ProductFamily } from "@/config/products";
import { DeviceCardScreen } from "./details/DeviceCardScreen";
import { FamilyProductsScreen } from "./list/FamilyProductsScreen";

const Stack = createStackNavigator();

interface FamilyStackProps {
  route: { params: { type: Exclude<ProductFamily, "PROBE"> } };
}

const devicePages = [
  "familyDetails",
  "ProductSchedule",
  "ProductDelay",
  "ProductProgram",
  "ProductProgramDay",
  "ProductSettings",
  "ThermostatComponentUpdateInProductStack",
];

/** The devices of one product family, and their pages. */
export function FamilyStack({ route }: FamilyStackProps) {
  const { type } = route.params;
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, animation: "slide_from_right" }}>
      <Stack.Screen
        name={AppConfig.appRoutesNames[`FAMILY_${type}_PRODUCTS`]}
        component={FamilyProductsScreen as never}
        initialParams={{ type }}
      />
      {devicePages.map((name) => (
        <Stack.Screen key={name} name={name} component={DeviceCardScreen as never} />
      ))}
    </Stack.Navigator>
  );
}
