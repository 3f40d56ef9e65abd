import type { StackNavigationOptions } from "@react-navigation/stack";

/**
 * How the app's stacks show their screens. In browsers a stack lets a page outgrow the window, for the window to
 * scroll; here lists scroll inside their page, which therefore keeps the window's height.
 */
export const stackOptions: StackNavigationOptions = {
  headerShown: false,
  animation: "slide_from_right",
  cardStyle: { flex: 1 },
};
