import { createStackNavigator } from "@react-navigation/stack";
import { AuthStack } from "@/features/accounts";
import { splash } from "@/platform/splash";
import type { Routes } from "@/shell/navigation/routes";
import { stackOptions } from "@/shell/navigation/stackOptions";
import { AuthLoadingScreen } from "../screens/AuthLoadingScreen";
import { lazy } from "../tables/lazy";
import { AppDrawer } from "./AppDrawer";
import { developmentRoutes, requestedRoute } from "./developmentRoutes";
import { keepOnlyOpenScreen } from "./keepOnlyOpenScreen";

const Stack = createStackNavigator<Routes>();
const MotorSettings = lazy("SettingsMotorStack");

export function RootStack() {
  return (
    <Stack.Navigator
      initialRouteName={requestedRoute ?? "AuthLoading"}
      screenOptions={{ ...stackOptions, animation: "none" }}
      UNSTABLE_router={keepOnlyOpenScreen}
      screenListeners={({ route }) => ({ focus: () => route.name !== "AuthLoading" && splash.hide() })}
    >
      <Stack.Screen name="AA">{() => <MotorSettings />}</Stack.Screen>
      <Stack.Screen name="AuthLoading" component={AuthLoadingScreen} />
      <Stack.Screen name="Auth" component={AuthStack} />
      <Stack.Screen name="App" component={AppDrawer} />
      {developmentRoutes.map(({ name, component }) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
    </Stack.Navigator>
  );
}
