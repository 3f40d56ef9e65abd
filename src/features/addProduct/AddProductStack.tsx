import { createStackNavigator } from "@react-navigation/stack";
import { stackOptions } from "@/app/navigators/stackOptions";
import { AddProductScreenSelect } from "./catalogue/AddProductScreenSelect";

const Stack = createStackNavigator();

export function AddProductStack() {
  return (
    <Stack.Navigator screenOptions={stackOptions}>
      <Stack.Screen name="AddGenericProduct" component={AddProductScreenSelect} />
    </Stack.Navigator>
  );
}
