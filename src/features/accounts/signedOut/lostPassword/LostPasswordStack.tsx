import { createStackNavigator } from "@react-navigation/stack";
import type { Routes } from "@/shell/navigation/routes";
import { screenLayout } from "@/shell/navigation/screenLayout";
import { stackOptions } from "@/shell/navigation/stackOptions";
import { LostPasswordEmailScreen } from "./LostPasswordEmailScreen";
import { LostPasswordEmailSentScreen } from "./LostPasswordEmailSentScreen";
import type { LostPasswordPageProps } from "./pageProps";
import { ReinitPasswordScreen } from "./ReinitPasswordScreen";

const Stack = createStackNavigator<Routes>();

export function LostPasswordStack({ route }: LostPasswordPageProps) {
  const login = route.params?.login ?? "";
  return (
    <Stack.Navigator screenOptions={stackOptions} screenLayout={screenLayout}>
      <Stack.Screen
        name="LostPasswordEmailForm"
        component={LostPasswordEmailScreen}
        initialParams={{ login }}
      />
      <Stack.Screen name="LostPasswordEmailSent" component={LostPasswordEmailSentScreen} />
      <Stack.Screen name="LostPasswordRecoverForm" component={ReinitPasswordScreen} />
    </Stack.Navigator>
  );
}
