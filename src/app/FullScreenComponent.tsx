import { GestureHandlerRootView } from "react-native-gesture-handler";
import { Provider } from "react-redux";
import { store } from "@/cloud/store";
import { PlatformHost } from "@/platform/PlatformHost";
import { PhoneScreen } from "@/platform/screen";
import { ThemeContextProvider } from "@/theme";
import { fullscreenCalls } from "./tables/fullscreenCalls";
import { lazy } from "./tables/lazy";

const FullscreenNotification = lazy("FullscreenNotification", "black");

/** The root of a call that an Android phone shows over its lock screen, where `App` may not be running. */
export function FullScreenComponent() {
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <Provider store={store}>
        <ThemeContextProvider>
          <PhoneScreen>
            <FullscreenNotification calls={fullscreenCalls} />
            <PlatformHost />
          </PhoneScreen>
        </ThemeContextProvider>
      </Provider>
    </GestureHandlerRootView>
  );
}
