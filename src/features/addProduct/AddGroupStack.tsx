import { createStackNavigator } from "@react-navigation/stack";
import { type Routes, routeEntries } from "@/shell/navigation/routes";
import { screenLayout } from "@/shell/navigation/screenLayout";
import { stackOptions } from "@/shell/navigation/stackOptions";
import { groupScreens } from "./group/groupScreens";

const Stack = createStackNavigator<Routes>();

/** Names a group, chooses its devices and creates it. */
export function AddGroupStack() {
  return (
    <Stack.Navigator initialRouteName="GroupHome" screenOptions={stackOptions} screenLayout={screenLayout}>
      {routeEntries(groupScreens).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
    </Stack.Navigator>
  );
}
