import { NavigationContainer, type NavigationContainerRef } from "@react-navigation/native";
import { useCallback, useEffect, useRef } from "react";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { Provider } from "react-redux";
import { MovingGateNotice } from "@/capabilities/boards";
import { store } from "@/cloud/store";
import { FullAccountNotice } from "@/features/accounts";
import { ForegroundNotifications } from "@/features/alerts";
import { backButton } from "@/platform/backButton";
import { PlatformHost } from "@/platform/PlatformHost";
import { PhoneScreen } from "@/platform/screen";
import { AppContextProvider } from "@/shell/AppContext";
import { NavigationService } from "@/shell/navigation/NavigationService";
import type { Routes } from "@/shell/navigation/routes";
import { UserContextProvider } from "@/shell/UserContext";
import { ThemeContextProvider } from "@/theme";
import { PagesBehindSheets } from "@/ui";
import { GlobalModalContextProvider } from "@/ui/modal/GlobalModalContext";
import { NetworkDetector } from "./badges/NetworkDetector";
import { ReloadDetector } from "./badges/ReloadDetector";
import { connectToPhone } from "./lifecycle";
import { RootStack } from "./navigators/RootStack";

type Navigation = NavigationContainerRef<Routes>;

export function App() {
  const navigation = useRef<Navigation | null>(null);
  const getNavigation = useCallback(() => navigation.current, []);
  const keepNavigation = useCallback((container: Navigation | null) => {
    navigation.current = container;
    NavigationService.setTopLevelNavigator(container);
  }, []);

  const goBack = useCallback(() => {
    if (!navigation.current?.canGoBack()) return false;
    navigation.current.goBack();
    return true;
  }, []);

  useEffect(connectToPhone, []);
  useEffect(() => backButton.attachNavigators(goBack), [goBack]);

  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <Provider store={store}>
        <ThemeContextProvider>
          <AppContextProvider>
            <PhoneScreen>
              <UserContextProvider>
                <GlobalModalContextProvider overlay={<ForegroundNotifications />}>
                  <PagesBehindSheets>
                    <NavigationContainer ref={keepNavigation} documentTitle={{ enabled: false }}>
                      <RootStack />
                    </NavigationContainer>
                  </PagesBehindSheets>
                  <MovingGateNotice />
                  <FullAccountNotice />
                  <ReloadDetector />
                  <NetworkDetector getNavigation={getNavigation} />
                </GlobalModalContextProvider>
              </UserContextProvider>
              <PlatformHost />
            </PhoneScreen>
          </AppContextProvider>
        </ThemeContextProvider>
      </Provider>
    </GestureHandlerRootView>
  );
}
