import { createStackNavigator } from "@react-navigation/stack";
import { GroupHomeScreen } from "./group/GroupHomeScreen";

const Stack = createStackNavigator();

export function AddGroupStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, animation: "slide_from_right" }}>
      <Stack.Screen name="GroupHome" component={GroupHomeScreen} />
    </Stack.Navigator>
  );
}
