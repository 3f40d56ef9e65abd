import { createStackNavigator } from "@react-navigation/stack";
import { useTranslation } from "react-i18next";
import { HeaderWithMenu, PageBody } from "@/ui";

const Stack = createStackNavigator();

function AccountHome() {
  const { t } = useTranslation();
  return (
    <PageBody>
      <HeaderWithMenu title={t("MENU_ACCOUNT")} />
    </PageBody>
  );
}

export function AccountStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, animation: "slide_from_right" }}>
      <Stack.Screen name="AccountHome" component={AccountHome} />
    </Stack.Navigator>
  );
}
