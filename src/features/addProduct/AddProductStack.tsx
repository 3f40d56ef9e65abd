import { createStackNavigator } from "@react-navigation/stack";
import type { ComponentType } from "react";
import { returnToOpenScreen } from "@/shell/navigation/returnToOpenScreen";
import { screenLayout } from "@/shell/navigation/screenLayout";
import { stackOptions } from "@/shell/navigation/stackOptions";

const Stack = createStackNavigator();

interface AddProductStackProps {
  /** Every screen of the area by its route: the catalogue, and the wizards that it leads to. */
  routes: Readonly<Record<string, ComponentType>>;
}

export function AddProductStack({ routes }: AddProductStackProps) {
  return (
    <Stack.Navigator
      initialRouteName="AddGenericProduct"
      screenOptions={stackOptions}
      screenLayout={screenLayout}
      UNSTABLE_router={returnToOpenScreen}
    >
      {Object.entries(routes).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
    </Stack.Navigator>
  );
}
