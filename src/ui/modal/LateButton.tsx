import { type ReactNode, useEffect, useState } from "react";
import { View } from "react-native";

/** Longer than the pause between the two halves of a double tap (ms). */
const DOUBLE_TAP = 400;

/** Takes no press at first: the second half of the one that opened the dialog may fall on what is in here. */
export function LateButton({ children }: { children: ReactNode }) {
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setReady, DOUBLE_TAP, true);
    return () => clearTimeout(timer);
  }, []);
  return <View pointerEvents={isReady ? "auto" : "none"}>{children}</View>;
}
