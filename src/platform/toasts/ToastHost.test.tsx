import { render, screen } from "@testing-library/react-native";
import { StyleSheet } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { ToastHost } from "./ToastHost";

test("notices stay below the phone's status bar, even if its height is known only later", () => {
  const withClock = (top: number) => (
    <SafeAreaInsetsContext value={{ top, bottom: 0, left: 0, right: 0 }}>
      <ToastHost />
    </SafeAreaInsetsContext>
  );
  render(withClock(0));
  screen.rerender(withClock(48));
  for (const layer of [screen.toJSON()].flat())
    expect(StyleSheet.flatten(layer?.props.style).paddingTop).toBeGreaterThan(48);
});
