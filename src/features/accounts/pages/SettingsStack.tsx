import { createStackNavigator } from "@react-navigation/stack";
import { useTranslation } from "react-i18next";
import { HeaderWithMenu, PageBody } from "@/ui";

const Stack = createStackNavigator();

function Settings() {
  const { t } = useTranslation();
  return (
    <PageBody>
      <HeaderWithMenu title={t("SCREEN_TITLE_SETTINGS")} />
    </PageBody>
  );
}

export function SettingsStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, animation: "slide_from_right" }}>
      <Stack.Screen name="Settings" component={Settings} />
    </Stack.Navigator>
  );
}
