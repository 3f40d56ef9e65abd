import { createStackNavigator } from "@react-navigation/stack";
import { returnToOpenScreen } from "@/app/navigators/returnToOpenScreen";
import { stackOptions } from "@/app/navigators/stackOptions";
import { addProductRoutes } from "./addProductRoutes";

const Stack = createStackNavigator();

export function AddProductStack() {
  return (
    <Stack.Navigator
      initialRouteName="AddGenericProduct"
      screenOptions={stackOptions}
      UNSTABLE_router={returnToOpenScreen}
    >
      {Object.entries(addProductRoutes).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
    </Stack.Navigator>
  );
}
