import { NavigationContainer } from "@react-navigation/native";
import { render } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { Provider } from "react-redux";
import { store } from "@/cloud/store";
import { AppContextProvider } from "@/shell/AppContext";
import { UserContextProvider } from "@/shell/UserContext";
import { ThemeContextProvider } from "@/theme";
import { GlobalModalContextProvider } from "@/ui/modal/GlobalModalContext";

/** Renders a part of the app inside the providers that it needs. */
export const renderInApp = (part: ReactNode) =>
  render(
    <GestureHandlerRootView>
      <Provider store={store}>
        <ThemeContextProvider>
          <AppContextProvider>
            <GlobalModalContextProvider>
              <UserContextProvider>
                <NavigationContainer>{part}</NavigationContainer>
              </UserContextProvider>
            </GlobalModalContextProvider>
          </AppContextProvider>
        </ThemeContextProvider>
      </Provider>
    </GestureHandlerRootView>,
  );
