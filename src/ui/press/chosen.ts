import type { AccessibilityProps } from "react-native";

/** For buttons that stand for a choice: tells screen readers whether it is selected. */
export function chosen(isChosen: boolean): AccessibilityProps {
  // Browsers know a pressed button, phones a selected one.
  const pressed = { "aria-pressed": isChosen };
  return { ...pressed, accessibilityState: { selected: isChosen } };
}
