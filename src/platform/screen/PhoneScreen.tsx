import { useEffect, useState } from "react";
import { Keyboard, View } from "react-native";
import { SafeAreaProvider, useSafeAreaInsets } from "react-native-safe-area-context";
import { phoneOS } from "../phoneOS";
import { followKeyboard } from "./keyboardSize";
import { showFocused } from "./showFocused";
import type { PhoneScreenProps } from "./types";
import { TypingContext } from "./useRoom";

const keyboardEvents = {
  android: { show: "keyboardDidShow", hide: "keyboardDidHide" },
  ios: { show: "keyboardWillShow", hide: "keyboardWillHide" },
} as const;

/** What the keyboard covers, from the window's lower edge. */
function useKeyboardHeight(): number {
  const [height, setHeight] = useState(0);
  const { bottom } = useSafeAreaInsets();
  useEffect(() => {
    const { show, hide } = keyboardEvents[phoneOS()];
    const subscriptions = [
      Keyboard.addListener(show, (event) => {
        Keyboard.scheduleLayoutAnimation(event);
        setHeight(event.endCoordinates.height);
      }),
      Keyboard.addListener(hide, (event) => {
        Keyboard.scheduleLayoutAnimation(event);
        setHeight(0);
      }),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  const isOpen = height > 0;
  useEffect(() => (isOpen ? followKeyboard(setHeight) : undefined), [isOpen]);
  // Android leaves out the bar of its own, over which the keyboard lies.
  return isOpen && phoneOS() === "android" ? height + bottom : height;
}

function AboveKeyboard({ children }: PhoneScreenProps) {
  const paddingBottom = useKeyboardHeight();
  useEffect(() => {
    // Android's lists do so by themselves.
    if (paddingBottom > 0 && phoneOS() === "ios") showFocused();
  }, [paddingBottom]);
  return (
    <TypingContext value={paddingBottom > 0}>
      <View style={{ flex: 1, paddingBottom }}>{children}</View>
    </TypingContext>
  );
}

/**
 * The room that the keyboard leaves, for pages, sheets and dialogs alike: windows that reach behind the phone's bars
 * keep their size when it opens. Inside, the lower bar counts only while the room reaches down to it.
 */
export function PhoneScreen({ children }: PhoneScreenProps) {
  return (
    <SafeAreaProvider>
      <AboveKeyboard>
        <SafeAreaProvider>{children}</SafeAreaProvider>
      </AboveKeyboard>
    </SafeAreaProvider>
  );
}
