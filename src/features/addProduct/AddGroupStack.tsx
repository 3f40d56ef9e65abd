import { createStackNavigator } from "@react-navigation/stack";
import { stackOptions } from "@/app/navigators/stackOptions";
import { GroupHomeScreen } from "./group/GroupHomeScreen";

const Stack = createStackNavigator();

export function AddGroupStack() {
  return (
    <Stack.Navigator screenOptions={stackOptions}>
      <Stack.Screen name="GroupHome" component={GroupHomeScreen} />
    </Stack.Navigator>
  );
}
