import { createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { ProductStack } from "@/features/dashboard";
import { screenLayout } from "@/shell/navigation/screenLayout";
import { useTheme } from "@/theme";
import { lazy } from "../tables/lazy";

const Tab = createBottomTabNavigator();
const AboutScreen = lazy("AboutScreen");
const AccountStack = lazy("AccountStack");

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
      <Tab.Screen name="Accueil" component={ProductStack} options={{ tabBarLabel: "Accueil" }} />
      <Tab.Screen name="About" component={AboutScreen} options={{ tabBarLabel: "A propos" }} />
      <Tab.Screen name="Profil" component={AccountStack} options={{ tabBarLabel: "Profil" }} />
    </Tab.Navigator>
  );
}
