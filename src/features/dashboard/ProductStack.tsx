import { createStackNavigator } from "@react-navigation/stack";
import { deviceTables } from "@/device/deviceTables";
import type { RecordId } from "@/records/types";
import { returnToOpenScreen } from "@/shell/navigation/returnToOpenScreen";
import { type Routes, routeEntries } from "@/shell/navigation/routes";
import { stackOptions } from "@/shell/navigation/stackOptions";
import { GetDetailsComponent, getDetailsLevel3Component } from "./details/GetDetailsComponent";
import { devicePageLayout } from "./devicePageLayout";
import { ProductsScreen, type ProductsScreenProps } from "./list/ProductsScreen";
import { getSettingsComponent } from "./settings/getSettingsComponent";

const Stack = createStackNavigator<Routes>();

/**
 * Tells the pages of two devices apart: a visitor's opens above the editor that somebody is busy with, and the way back
 * leads there.
 */
const deviceOf = ({ params }: { params?: { itemId?: RecordId } }) => params?.itemId?.toString();

/** Every screen that is reached from the dashboard. */
export function ProductStack({ openAlert }: ProductsScreenProps) {
  return (
    <Stack.Navigator
      screenOptions={stackOptions}
      screenLayout={devicePageLayout}
      UNSTABLE_router={returnToOpenScreen}
    >
      <Stack.Screen name="productsScreen">{() => <ProductsScreen openAlert={openAlert} />}</Stack.Screen>
      <Stack.Screen name="ProductDetails" component={GetDetailsComponent} getId={deviceOf} />
      <Stack.Screen name="ProductSettings">{getSettingsComponent}</Stack.Screen>
      <Stack.Screen name="ProductLevel3">{getDetailsLevel3Component}</Stack.Screen>
      {routeEntries(deviceTables.productRoutes).map(([name, route]) => (
        <Stack.Screen key={name} name={name} {...route} />
      ))}
    </Stack.Navigator>
  );
}
