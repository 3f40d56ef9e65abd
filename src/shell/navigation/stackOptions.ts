import type { StackNavigationOptions } from "@react-navigation/stack";
import { useReducedMotion } from "react-native-reanimated";

/**
 * How the app's stacks show their screens. In browsers a stack lets a page outgrow the window, for the window to
 * scroll; here lists scroll inside their page, which therefore keeps the window's height.
 */
export const stackOptions: StackNavigationOptions = {
  headerShown: false,
  // biome-ignore lint/correctness/useHookAtTopLevel: a constant, what the phone's owner wants when the app starts.
  animation: useReducedMotion() ? "none" : "slide_from_right",
  cardStyle: { flex: 1 },
};
