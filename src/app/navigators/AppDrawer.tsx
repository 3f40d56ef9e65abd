import { createDrawerNavigator } from "@react-navigation/drawer";
import { AppConfig } from "@/config/AppConfig";
import { AboutScreen, LegacyAccountStack, LogoutScreen, SettingsStack } from "@/features/accounts";
import { AddGroupStack, AddProductStack } from "@/features/addProduct";
import { FamilyStack } from "@/features/dashboard";
import { addProductRoutes } from "../tables/wizards";
import { BottomTabNavigator } from "./BottomTabNavigator";
import { CustomDrawer } from "./CustomDrawer";

const Drawer = createDrawerNavigator();
const { appRoutesNames: routes } = AppConfig;

const families = ["LIGHT", "PLUG", "HEATER", "SHUTTER", "GATE"] as const;

export function AppDrawer() {
  return (
    <Drawer.Navigator
      initialRouteName={routes.HOME}
      backBehavior="history"
      screenOptions={{ headerShown: false, drawerStyle: { width: "85%", maxWidth: 360 } }}
      drawerContent={(props) => <CustomDrawer {...props} />}
    >
      <Drawer.Screen name={routes.ACCOUNT} component={LegacyAccountStack} />
      <Drawer.Screen name={routes.HOME} component={BottomTabNavigator} options={{ swipeEnabled: false }} />
      <Drawer.Screen name={routes.ADD_PRODUCT} options={{ swipeEnabled: false }}>
        {() => <AddProductStack routes={addProductRoutes} />}
      </Drawer.Screen>
      <Drawer.Screen name={routes.ADD_GROUP} component={AddGroupStack} />
      <Drawer.Screen name={routes.SETTINGS} component={SettingsStack} />
      <Drawer.Screen name={routes.ABOUT} component={AboutScreen} />
      <Drawer.Screen name={routes.LOGOUT_GATEWEY} component={LogoutScreen} />
      {families.map((type) => (
        <Drawer.Screen key={type} name={routes[`FAMILY_${type}_PRODUCTS`]}>
          {() => <FamilyStack type={type} />}
        </Drawer.Screen>
      ))}
    </Drawer.Navigator>
  );
}
