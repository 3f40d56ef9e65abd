import { createStackNavigator } from "@react-navigation/stack";
import { screenLayout } from "@/shell/navigation/screenLayout";
import { stackOptions } from "@/shell/navigation/stackOptions";
import { useBackToWelcome } from "../page/useBackToWelcome";
import { LostPasswordEmailScreen } from "./LostPasswordEmailScreen";
import { LostPasswordEmailSentScreen } from "./LostPasswordEmailSentScreen";
import { ReinitPasswordScreen } from "./ReinitPasswordScreen";
import type { LostPasswordPageProps } from "./routes";

const Stack = createStackNavigator();

export function LostPasswordStack({ route }: LostPasswordPageProps) {
  useBackToWelcome();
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
