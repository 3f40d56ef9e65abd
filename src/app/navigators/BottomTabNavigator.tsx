import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { processBackgroundNotification } from "@/features/alerts";
import { ProductStack } from "@/features/dashboard";
import type { Routes } from "@/shell/navigation/routes";
import { screenLayout } from "@/shell/navigation/screenLayout";
import { useTheme } from "@/theme";
import { lazy } from "../tables/lazy";

const Tab = createBottomTabNavigator<Routes>();
const AboutScreen = lazy("AboutScreen");
const AccountArea = lazy("AccountArea");

/** The tab bar never shows: screens and the menu change the tab by navigation. */
export function BottomTabNavigator() {
  const { theme } = useTheme();
  return (
    <Tab.Navigator
      initialRouteName="Accueil"
      screenLayout={screenLayout}
      screenOptions={{
        headerShown: false,
        tabBarStyle: { display: "none" },
        tabBarActiveTintColor: theme["drawer--color--bg"],
        tabBarInactiveTintColor: "gray",
      }}
    >
      <Tab.Screen name="Accueil" options={{ tabBarLabel: "Accueil" }}>
        {() => <ProductStack openAlert={processBackgroundNotification} />}
      </Tab.Screen>
      <Tab.Screen name="About" component={AboutScreen} options={{ tabBarLabel: "A propos" }} />
      <Tab.Screen name="Profil" component={AccountArea} options={{ tabBarLabel: "Profil" }} />
    </Tab.Navigator>
  );
}
