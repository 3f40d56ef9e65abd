import { GestureHandlerRootView } from "react-native-gesture-handler";
import { FullscreenNotification } from "@/features/alerts";
import { PlatformHost } from "@/platform/PlatformHost";

/** The root of a call that an Android phone shows over its lock screen, where `App` may not be running. */
export function FullScreenComponent() {
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <FullscreenNotification />
      <PlatformHost />
    </GestureHandlerRootView>
  );
}
