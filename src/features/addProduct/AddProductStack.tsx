import { createStackNavigator } from "@react-navigation/stack";
import { AddProductScreenSelect } from "./catalogue/AddProductScreenSelect";

const Stack = createStackNavigator();

export function AddProductStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, animation: "slide_from_right" }}>
      <Stack.Screen name="AddGenericProduct" component={AddProductScreenSelect} />
    </Stack.Navigator>
  );
}
