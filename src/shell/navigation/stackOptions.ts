import type { StackNavigationOptions } from "@react-navigation/stack";
import { useReducedMotion } from "react-native-reanimated";

/**
 * How the app's stacks show their screens. In browsers a stack's page can become higher than the window, which then
 * scrolls. Here lists scroll inside their page, so the page keeps the window's height.
 */
export const stackOptions: StackNavigationOptions = {
  headerShown: false,
  // biome-ignore lint/correctness/useHookAtTopLevel: it returns a constant, the phone's setting at the app's start.
  animation: useReducedMotion() ? "none" : "slide_from_right",
  cardStyle: { flex: 1 },
  // On iPhones, a page is swiped back from its edge. By default that begins 50 px into the page, over sliders' thumbs.
  gestureResponseDistance: 20,
};
