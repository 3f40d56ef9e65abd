import { createStackNavigator } from "@react-navigation/stack";
import { returnToOpenScreen } from "@/shell/navigation/returnToOpenScreen";
import { type Routes, type RouteTable, routeEntries } from "@/shell/navigation/routes";
import { screenLayout } from "@/shell/navigation/screenLayout";
import { stackOptions } from "@/shell/navigation/stackOptions";

const Stack = createStackNavigator<Routes>();

interface AddProductStackProps {
  /** Every screen of the area by its route: the catalogue, and the wizards that it leads to. */
  routes: RouteTable;
}

export function AddProductStack({ routes }: AddProductStackProps) {
  return (
    <Stack.Navigator
      initialRouteName="AddGenericProduct"
      screenOptions={stackOptions}
      screenLayout={screenLayout}
      UNSTABLE_router={returnToOpenScreen}
    >
      {routeEntries(routes).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
    </Stack.Navigator>
  );
}
