import { useContext } from "react";
import { useWindowDimensions } from "react-native";
import { SafeAreaFrameContext } from "react-native-safe-area-context";

/** Width and height that the keyboard leaves to the app. */
export function useRoom(): { width: number; height: number } {
  const screen = useWindowDimensions();
  return useContext(SafeAreaFrameContext) ?? screen;
}

/** In px: what a bar of the phone's own takes is less, and what a keyboard takes is more. */
const LARGEST_BAR = 100;

export const useIsTyping = () => useWindowDimensions().height - useRoom().height > LARGEST_BAR;
