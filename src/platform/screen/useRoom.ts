import { createContext, useContext } from "react";
import { useWindowDimensions } from "react-native";
import { SafeAreaFrameContext } from "react-native-safe-area-context";

/** Width and height that the keyboard leaves to the app. */
export function useRoom(): { width: number; height: number } {
  const screen = useWindowDimensions();
  return useContext(SafeAreaFrameContext) ?? screen;
}

/** Whether the keyboard is up. Browsers don't tell. */
export const TypingContext = createContext(false);
export const useIsTyping = () => useContext(TypingContext);
