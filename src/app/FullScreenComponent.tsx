import { GestureHandlerRootView } from "react-native-gesture-handler";
import { PlatformHost } from "@/platform/PlatformHost";
import { lazy } from "./tables/lazy";

const FullscreenNotification = lazy("FullscreenNotification");

/** The root of a call that an Android phone shows over its lock screen, where `App` may not be running. */
export function FullScreenComponent() {
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <FullscreenNotification />
      <PlatformHost />
    </GestureHandlerRootView>
  );
}
