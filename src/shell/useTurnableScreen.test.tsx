/*
 * Renders the hook inside a safe area of 800 by 400 and expects landscape, because 800 > 400.
 */
import { renderHook } from "@testing-library/react-native";
import type { PropsWithChildren } from "react";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { useTurnableScreen } from "./useTurnableScreen";

// The real hook throws without a navigator. The mock never runs the focus callback, so the test
// covers only the measuring.
jest.mock("@react-navigation/native", () => ({ useFocusEffect: jest.fn() }));

const landscape = {
  frame: { x: 0, y: 0, width: 800, height: 400 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
const Phone = ({ children }: PropsWithChildren) => (
  <SafeAreaProvider initialMetrics={landscape}>{children}</SafeAreaProvider>
);

test("a screen is landscape as soon as its safe area is, though React Native still reports an upright window", async () => {
  const { result } = await renderHook(() => useTurnableScreen(), { wrapper: Phone });
  expect(result.current).toBe(true);
});
