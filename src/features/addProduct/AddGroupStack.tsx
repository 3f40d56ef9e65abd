import { createStackNavigator } from "@react-navigation/stack";
import { screenLayout } from "@/shell/navigation/screenLayout";
import { stackOptions } from "@/shell/navigation/stackOptions";
import { groupScreens } from "./group/groupScreens";

const Stack = createStackNavigator();

/** Names a group, chooses its devices and creates it. */
export function AddGroupStack() {
  return (
    <Stack.Navigator initialRouteName="GroupHome" screenOptions={stackOptions} screenLayout={screenLayout}>
      {Object.entries(groupScreens).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
    </Stack.Navigator>
  );
}
