import { createStackNavigator } from "@react-navigation/stack";
import { stackOptions } from "@/app/navigators/stackOptions";
import { AppConfig } from "@/config/AppConfig";
import { DeviceCardScreen } from "./details/DeviceCardScreen";
import { FamilyDetailsScreen } from "./details/FamilyDetailsScreen";
import { FamilyProductsScreen } from "./list/FamilyProductsScreen";
import type { ListedFamily } from "./list/familyIds";
import { ProductSettingsScreen } from "./settings/ProductSettingsScreen";

const Stack = createStackNavigator();

interface FamilyStackProps {
  route: { params: { type: ListedFamily } };
}

/** The devices of one product family, and their pages. */
export function FamilyStack({ route }: FamilyStackProps) {
  const { type } = route.params;
  return (
    <Stack.Navigator screenOptions={stackOptions}>
      <Stack.Screen
        name={AppConfig.appRoutesNames[`FAMILY_${type}_PRODUCTS`]}
        component={FamilyProductsScreen as never}
        initialParams={{ type }}
      />
      <Stack.Screen name="familyDetails" component={FamilyDetailsScreen as never} />
      <Stack.Screen name="ProductSchedule" component={DeviceCardScreen as never} />
      <Stack.Screen name="ProductDelay" component={DeviceCardScreen as never} />
      <Stack.Screen name="ProductProgram" component={DeviceCardScreen as never} />
      <Stack.Screen name="ProductProgramDay" component={DeviceCardScreen as never} />
      <Stack.Screen name="ProductSettings" component={ProductSettingsScreen as never} />
      <Stack.Screen name="ThermostatComponentUpdateInProductStack" component={DeviceCardScreen as never} />
    </Stack.Navigator>
  );
}
