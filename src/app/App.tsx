import { BottomSheetModalProvider } from "@gorhom/bottom-sheet";
import {
  NavigationContainer,
  type NavigationContainerRef,
  type ParamListBase,
} from "@react-navigation/native";
import { useCallback, useEffect, useRef } from "react";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { ForegroundNotifications } from "@/features/alerts";
import { backButton } from "@/platform/backButton";
import { PlatformHost } from "@/platform/PlatformHost";
import { store } from "@/store/store";
import { ThemeContextProvider } from "@/theme";
import { NetworkDetector } from "./badges/NetworkDetector";
import { ReloadDetector } from "./badges/ReloadDetector";
import { AppContextProvider } from "./contexts/AppContext";
import { GlobalModalContextProvider } from "./contexts/GlobalModalContext";
import { connectToPhone } from "./lifecycle";
import { NavigationService } from "./NavigationService";
import { RootStack } from "./navigators/RootStack";

type Navigation = NavigationContainerRef<ParamListBase>;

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
            <SafeAreaProvider>
              <GlobalModalContextProvider>
                <BottomSheetModalProvider>
                  <NavigationContainer ref={keepNavigation} documentTitle={{ enabled: false }}>
                    <RootStack />
                  </NavigationContainer>
                </BottomSheetModalProvider>
                <ReloadDetector />
                <NetworkDetector getNavigation={getNavigation} />
                <ForegroundNotifications getNavigation={getNavigation} />
              </GlobalModalContextProvider>
              <PlatformHost />
            </SafeAreaProvider>
          </AppContextProvider>
        </ThemeContextProvider>
      </Provider>
    </GestureHandlerRootView>
  );
}
