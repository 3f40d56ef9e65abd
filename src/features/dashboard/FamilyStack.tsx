import { createStackNavigator } from "@react-navigation/stack";
import { memo } from "react";
import { stackOptions } from "@/app/navigators/stackOptions";
import { AppConfig } from "@/config/AppConfig";
import { DeviceCardScreen } from "./details/DeviceCardScreen";
import { FamilyDetailsScreen } from "./details/FamilyDetailsScreen";
import { FamilyProductsScreen } from "./list/FamilyProductsScreen";
import type { ListedFamily } from "./list/familyIds";
import { ProductSettingsScreen } from "./settings/ProductSettingsScreen";

const Stack = createStackNavigator();

/** The devices of one product family, and their pages. */
export const FamilyStack = memo(function FamilyStack({ type }: { type: ListedFamily }) {
  return (
    <Stack.Navigator screenOptions={stackOptions}>
      <Stack.Screen name={AppConfig.appRoutesNames[`FAMILY_${type}_PRODUCTS`]}>
        {() => <FamilyProductsScreen type={type} />}
      </Stack.Screen>
      <Stack.Screen name="familyDetails" component={FamilyDetailsScreen} />
      <Stack.Screen name="ProductSchedule" component={DeviceCardScreen} />
      <Stack.Screen name="ProductDelay" component={DeviceCardScreen} />
      <Stack.Screen name="ProductProgram" component={DeviceCardScreen} />
      <Stack.Screen name="ProductProgramDay" component={DeviceCardScreen} />
      <Stack.Screen name="ProductSettings" component={ProductSettingsScreen} />
      <Stack.Screen name="ThermostatComponentUpdateInProductStack" component={DeviceCardScreen} />
    </Stack.Navigator>
  );
});
