import { createStackNavigator } from "@react-navigation/stack";
import { returnToOpenScreen } from "@/shell/navigation/returnToOpenScreen";
import { stackOptions } from "@/shell/navigation/stackOptions";
import { AddRemoteScreen } from "./AddRemoteScreen";

const Stack = createStackNavigator();

/** A gate's remote controls. */
export function SettingsMotorRemoteStack() {
  return (
    <Stack.Navigator screenOptions={stackOptions} UNSTABLE_router={returnToOpenScreen}>
      <Stack.Screen name="MotorSettingsRemoteControllerAdd" component={AddRemoteScreen} />
    </Stack.Navigator>
  );
}
