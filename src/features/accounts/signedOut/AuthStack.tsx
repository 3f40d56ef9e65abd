import { createStackNavigator } from "@react-navigation/stack";
import { returnToOpenScreen } from "@/app/navigators/returnToOpenScreen";
import { stackOptions } from "@/app/navigators/stackOptions";
import { AccessScreen } from "./access/AccessScreen";
import { LoginScreen } from "./login/LoginScreen";
import { LostPasswordStack } from "./lostPassword/LostPasswordStack";
import { ReinitPasswordScreen } from "./olderReset/ReinitPasswordScreen";
import { SubscribeScreen } from "./subscribe/SubscribeScreen";

const Stack = createStackNavigator();

/** Everything that a signed-out user sees. */
export function AuthStack() {
  return (
    <Stack.Navigator
      initialRouteName="Access"
      screenOptions={stackOptions}
      UNSTABLE_router={returnToOpenScreen}
    >
      <Stack.Screen name="Access" component={AccessScreen} options={{ animation: "none" }} />
      <Stack.Screen name="Subscribe" component={SubscribeScreen} />
      <Stack.Screen name="Login" component={LoginScreen} />
      <Stack.Screen name="LostPassword" component={LostPasswordStack} />
      <Stack.Screen name="ReinitPassword" component={ReinitPasswordScreen} />
    </Stack.Navigator>
  );
}
