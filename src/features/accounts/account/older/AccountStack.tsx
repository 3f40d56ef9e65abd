import { createStackNavigator } from "@react-navigation/stack";
import type { Routes } from "@/shell/navigation/routes";
import { screenLayout } from "@/shell/navigation/screenLayout";
import { stackOptions } from "@/shell/navigation/stackOptions";
import { type AccountStackProps, commonPages } from "../commonPages";
import { AccountHome } from "./AccountHome";

const Stack = createStackNavigator<Routes>();

/** The account area as it was before it moved into the home's tabs. */
export function AccountStack(props: AccountStackProps) {
  return (
    <Stack.Navigator screenOptions={stackOptions} screenLayout={screenLayout}>
      <Stack.Screen name="AccountHome" component={AccountHome} />
      {commonPages(Stack, props)}
    </Stack.Navigator>
  );
}
